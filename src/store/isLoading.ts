/**
 * Whether a record is on its way, where the records of a slice share their flags. The response to
 * another one may have reset them, so a missing record is still loading unless a request has failed.
 */
export const isLoading = (
  record: unknown,
  { isFetching, error }: { isFetching: boolean; error: boolean },
) => isFetching || (!record && !error);
