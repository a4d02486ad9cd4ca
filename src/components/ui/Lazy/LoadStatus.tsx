import { Loader } from '../Loader';
import { LoadError } from './LoadError';

/** The fallback of a lazy component: a spinner, or Retry after its chunk has failed to load. */
export const LoadStatus = ({ hasFailed, retry }: { hasFailed: boolean; retry: () => void }) =>
  hasFailed ? <LoadError onRetry={retry} /> : <Loader />;
