import { type ContentId, Endpoints, isContentTypeLive } from './contentModel';
import { path } from './endPoints';

interface EndpointRequest {
  section: string;
  endpoint?: string;
  /** Of a playlist. */
  id?: ContentId;
  bucketExid?: string;
  /** The name of the bucket, for those without an exid. */
  bucket?: string;
}

/** Where a section, one of its buckets, or a list that shows as a section is read from. */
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

/** What comes before an item's id, to read its record or its stream. */
export function getContentEndpoint(type: string, purpose: 'getData' | 'getPlaybackUrl') {
  const kind = isContentTypeLive(type) ? '/event' : '/vod';
  return purpose === 'getData' ? kind : `/stream${kind}`;
}
