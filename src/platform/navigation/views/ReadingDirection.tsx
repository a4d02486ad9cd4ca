import type { ReactNode } from 'react';
import { View } from 'react-native';

interface Props {
  direction?: 'ltr' | 'rtl';
  backgroundColor?: string;
  children: ReactNode;
}

export const ReadingDirection = ({ direction, backgroundColor, children }: Props) => (
  <View style={{ flex: 1, direction, backgroundColor }}>{children}</View>
);
