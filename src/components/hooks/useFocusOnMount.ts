import { useEffect, useRef } from 'react';
import { AccessibilityInfo, Platform, type View } from 'react-native';

/** Moves the focus of keyboards and screen readers to a view when it appears. */
export function useFocusOnMount() {
  const view = useRef<View>(null);
  useEffect(() => moveFocus(view.current), []);
  return view;
}

export function moveFocus(view: View | null) {
  if (Platform.OS === 'web') view?.focus();
  else if (view) AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
}
