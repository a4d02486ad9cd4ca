import { RefreshControl as SystemControl } from 'react-native';
import { StyleMetrics } from '../StyleMetrics';

export interface RefreshControlProps {
  refreshing: boolean;
  onRefresh: () => void;
  /** Shown below the spinner, on iOS only. */
  title?: string;
}

/** Pull-to-refresh. It forwards all props, because the list injects some of its own. */
export const RefreshControl = (props: RefreshControlProps) => (
  <SystemControl
    {...props}
    tintColor={StyleMetrics.WHITE_COLOR}
    titleColor={StyleMetrics.WHITE_COLOR}
    progressBackgroundColor={StyleMetrics.WHITE_COLOR}
  />
);
