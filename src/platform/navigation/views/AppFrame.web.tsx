import type { ReactNode } from 'react';
import { View } from 'react-native';

interface Props {
  direction?: 'ltr' | 'rtl';
  backgroundColor?: string;
  children: ReactNode;
}

export function AppFrame({ direction = 'ltr', backgroundColor, children }: Props) {
  // Known to views in a browser only: all below turn their starts and ends by it.
  const attributes = { dir: direction };
  return (
    <View {...attributes} style={{ flex: 1, backgroundColor }}>
      {children}
    </View>
  );
}
