import type { ContentId } from '@/api/contentModel';

/** The status of a slice whose records are fetched one by one, and share its flags. */
export interface RecordStatus {
  isFetching: boolean;
  error: boolean;
  /** The records whose latest request has failed. */
  failedIds?: readonly ContentId[];
}

const toStatus =
  (isFetching: boolean, error: boolean) =>
  (id: ContentId, { failedIds }: RecordStatus): RecordStatus => {
    const others = failedIds?.filter(failedId => failedId !== id);
    return { isFetching, error, failedIds: error ? [...(others ?? []), id] : others };
  };

/** The status after a step of a record's request. */
export const requested = toStatus(true, false);
export const loaded = toStatus(false, false);
export const failed = toStatus(false, true);

export const hasFailed = (id: ContentId, { failedIds = [] }: RecordStatus) =>
  failedIds.includes(id);

/** A missing record is on its way until its own request has failed. */
export const isLoading = (id: ContentId, record: unknown, status: RecordStatus) =>
  status.isFetching || (!record && !hasFailed(id, status));
