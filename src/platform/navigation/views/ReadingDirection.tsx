import type { ReactNode } from 'react';
import { I18nManager, View } from 'react-native';

// The app's language decides which way all turns, not the device's.
I18nManager.allowRTL(false);
I18nManager.swapLeftAndRightInRTL(false);

interface Props {
  direction?: 'ltr' | 'rtl';
  backgroundColor?: string;
  children: ReactNode;
}

export const ReadingDirection = ({ direction, backgroundColor, children }: Props) => (
  <View style={{ flex: 1, direction, backgroundColor }}>{children}</View>
);
