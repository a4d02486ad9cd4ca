import type { KeyboardEvent, ReactNode } from 'react';
import { View } from 'react-native';

interface Props {
  direction?: 'ltr' | 'rtl';
  language?: string;
  backgroundColor?: string;
  children: ReactNode;
}

/** react-native-web activates only buttons with the space bar, so tabs need a handler. */
function activateOnSpace(event: KeyboardEvent) {
  const { key, repeat, target } = event;
  if (key !== ' ' || !(target instanceof HTMLElement)) return;
  if (!target.matches('[role=tab], [role=checkbox], [role=radio], [role=switch]')) return;
  event.preventDefault();
  if (!repeat) target.click();
}

export function AppFrame({ direction = 'ltr', language, backgroundColor, children }: Props) {
  // These props exist only in react-native-web, where `dir` resolves start and end styles.
  const attributes = { dir: direction, lang: language, onKeyDown: activateOnSpace };
  return (
    <View {...attributes} style={{ flex: 1, backgroundColor }}>
      {children}
    </View>
  );
}
