import type { ContentId } from '@/api/contentModel';

/** The status of a slice whose records are fetched one by one, and share its flags. */
export interface RecordStatus {
  isFetching: boolean;
  error: boolean;
  /** The record whose request has failed. */
  failedId?: ContentId;
}

export const hasFailed = (id: ContentId, { error, failedId }: RecordStatus) =>
  error && failedId === id;

/** A missing record is on its way until its own request has failed. */
export const isLoading = (id: ContentId, record: unknown, status: RecordStatus) =>
  status.isFetching || (!record && !hasFailed(id, status));
