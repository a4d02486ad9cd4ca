import type { ReactNode } from 'react';
import { View } from 'react-native';
import { getStatusBarHeight, StyleMetrics } from '@/components/ui/StyleMetrics';

const MAX_WIDTH = StyleMetrics.MAX_TABLET_CONTENT_WIDTH + 2 * StyleMetrics.CONTENT_PADDING;

/** A column that starts below the top bar, and stays readable on a tablet. */
export const BelowTopBar = ({ children }: { children: ReactNode }) => (
  <View
    style={{
      flex: 1,
      alignSelf: 'center',
      width: '100%',
      maxWidth: MAX_WIDTH,
      paddingTop: getStatusBarHeight() + StyleMetrics.TOP_BAR_HEIGHT,
    }}
  >
    {children}
  </View>
);
