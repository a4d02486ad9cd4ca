import type { ContentId } from '@/api/contentModel';

interface Failure {
  id: ContentId;
  /** The backend does not have the record, or not yet. */
  isNotFound: boolean;
}

/** The status of a slice whose records are fetched one by one, and share its flags. */
export interface RecordStatus {
  isFetching: boolean;
  error: boolean;
  /** One for each record whose latest request has failed. */
  failures?: readonly Failure[];
}

const toStatus =
  (isFetching: boolean, error: boolean) =>
  (id: ContentId, { failures }: RecordStatus, isNotFound = false): RecordStatus => {
    const others = failures?.filter(failure => failure.id !== id);
    const all = error ? [...(others ?? []), { id, isNotFound }] : others;
    return { isFetching, error, failures: all };
  };

/** The status after a step of a record's request. */
export const requested = toStatus(true, false);
export const loaded = toStatus(false, false);
export const failed = toStatus(false, true);

export const getFailure = (id: ContentId, { failures }: RecordStatus) =>
  failures?.find(failure => failure.id === id);

export const hasFailed = (id: ContentId, status: RecordStatus) =>
  getFailure(id, status) !== undefined;

/** A missing record is on its way until its own request has failed. */
export const isLoading = (id: ContentId, record: unknown, status: RecordStatus) =>
  status.isFetching || (!record && !hasFailed(id, status));
