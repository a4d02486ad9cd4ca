import type { KeyboardEvent, ReactNode } from 'react';
import { View } from 'react-native';

interface Props {
  direction?: 'ltr' | 'rtl';
  language?: string;
  backgroundColor?: string;
  children: ReactNode;
}

/** By themselves, only buttons are pressed by the space bar; elsewhere it scrolls the page. */
function pressBySpace(event: KeyboardEvent) {
  const { key, repeat, target } = event;
  if (key !== ' ' || !(target instanceof HTMLElement)) return;
  if (!target.matches('[role=tab], [role=checkbox]')) return;
  event.preventDefault();
  if (!repeat) target.click();
}

export function AppFrame({ direction = 'ltr', language, backgroundColor, children }: Props) {
  // Known to views in a browser only. All below turn their starts and ends by the direction.
  const attributes = { dir: direction, lang: language, onKeyDown: pressBySpace };
  return (
    <View {...attributes} style={{ flex: 1, backgroundColor }}>
      {children}
    </View>
  );
}
