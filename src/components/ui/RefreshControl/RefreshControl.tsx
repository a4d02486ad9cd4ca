import { RefreshControl as SystemControl } from 'react-native';
import { StyleMetrics } from '../StyleMetrics';

export interface RefreshControlProps {
  refreshing: boolean;
  onRefresh: () => void;
}

/** Lets a list be pulled down for fresh content. The list hands on what it gives its control. */
export const RefreshControl = (props: RefreshControlProps) => (
  <SystemControl
    {...props}
    tintColor={StyleMetrics.WHITE_COLOR}
    progressBackgroundColor={StyleMetrics.WHITE_COLOR}
  />
);
