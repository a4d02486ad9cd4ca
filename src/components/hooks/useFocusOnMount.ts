import { useEffect, useRef } from 'react';
import type { View } from 'react-native';
import { moveFocus } from '@/platform/focus';

/** Moves the focus of keyboards and screen readers to a view when it appears. */
export function useFocusOnMount() {
  const view = useRef<View>(null);
  useEffect(() => moveFocus(view.current), []);
  return view;
}
