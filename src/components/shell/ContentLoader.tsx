import { memo, type ReactNode, useState } from 'react';
import { useOnFinished } from '@/components/hooks/useOnFinished';
import { usePolling } from '@/components/hooks/usePolling';
import { useIsConcealed } from '@/components/ui/Concealable';
import { Loader } from '@/components/ui/Loader';
import { NoResults, type NoResultsProps } from './NoResults';

interface Props {
  /** An empty array counts as no data. */
  data?: unknown;
  isLoading?: boolean;
  noResults?: NoResultsProps;
  children?: ReactNode;
}

const RETRY_INTERVAL = 30_000;

/**
 * Renders the loader, the content or the empty state. After a failure it repeats the request, because
 * nothing reports that the backend has recovered while the device stays online.
 */
export const ContentLoader = memo(function ContentLoader({
  data = false,
  isLoading = true,
  noResults = {},
  children,
}: Props) {
  const hasContent = Array.isArray(data) ? data.length > 0 : Boolean(data);
  const { hasFailed = false, action } = noResults;
  /** The failure that stays on screen while the request is repeated. */
  const [failure, setFailure] = useState<NoResultsProps>();
  useOnFinished(isLoading, () => setFailure(undefined));

  function repeat() {
    const retry = () => {
      setFailure(undefined);
      action?.();
    };
    setFailure({ ...noResults, action: action && retry });
    action?.();
  }
  // The panel beside a full-screen video repeats the request of the pane that it covers.
  const isCovered = useIsConcealed();
  usePolling(repeat, RETRY_INTERVAL, hasFailed && !hasContent && !isLoading && !isCovered);

  if (isLoading) return failure ? <NoResults {...failure} /> : <Loader />;
  return hasContent ? children : <NoResults {...noResults} />;
});
