import { memo, type ReactNode } from 'react';
import { Loader } from '@/components/ui/Loader';
import { NoResults, type NoResultsProps } from './NoResults';

interface Props {
  /** An empty array counts as no data. */
  data?: unknown;
  isLoading?: boolean;
  noResults?: NoResultsProps;
  children?: ReactNode;
}

/** Renders the loader, the content or the empty state. */
export const ContentLoader = memo(function ContentLoader({
  data = false,
  isLoading = true,
  noResults,
  children,
}: Props) {
  if (isLoading) return <Loader />;
  const hasContent = Array.isArray(data) ? data.length > 0 : Boolean(data);
  return hasContent ? children : <NoResults {...noResults} />;
});
