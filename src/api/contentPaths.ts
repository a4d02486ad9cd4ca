import { type ContentId, Endpoints, isContentTypeLive } from './contentModel';
import { path } from './endPoints';

interface EndpointRequest {
  section: string;
  endpoint?: string;
  /** The playlist id. */
  id?: ContentId;
  bucketExid?: string;
  /** The bucket's name, used when it has no exid. */
  bucket?: string;
}

/** The path of a section, of one of its buckets, or of a list that is shown as a section. */
export function getEndpointUrl({
  section,
  endpoint = Endpoints.CONTENT,
  id,
  bucketExid,
  bucket,
}: EndpointRequest) {
  if (endpoint === Endpoints.PLAYLIST) return path(endpoint, id ?? '');
  if (endpoint === Endpoints.HISTORY || endpoint === Endpoints.FAVOURITE) return endpoint;
  if (bucketExid) return path(endpoint, section, 'bucket', bucketExid);
  return bucket ? path(endpoint, section, bucket) : path(endpoint, section);
}

/** The path prefix for fetching an item's data or its stream. */
export function getContentEndpoint(type: string, purpose: 'getData' | 'getPlaybackUrl') {
  const kind = isContentTypeLive(type) ? '/event' : '/vod';
  return purpose === 'getData' ? kind : `/stream${kind}`;
}
