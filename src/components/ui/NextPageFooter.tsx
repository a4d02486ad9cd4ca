import { View } from 'react-native';
import { LoadError } from './Lazy';
import { Loader } from './Loader';
import { StyleMetrics } from './StyleMetrics';

interface Props {
  /** False for a list that shows the spinner only while a page is loading. */
  showsLoader?: boolean;
  loaderHeight?: number;
  hasFailed?: boolean;
  onRetry?: () => void;
}

/** The end of a paged list: a spinner, or Retry after the next page has failed. */
export function NextPageFooter({
  showsLoader = true,
  loaderHeight = StyleMetrics.BUTTON_LOADER_HEIGHT,
  hasFailed = false,
  onRetry,
}: Props) {
  if (hasFailed && onRetry) return <LoadError onRetry={() => onRetry()} />;
  if (!showsLoader) return null;
  return (
    <View style={{ height: loaderHeight }}>
      <Loader />
    </View>
  );
}
