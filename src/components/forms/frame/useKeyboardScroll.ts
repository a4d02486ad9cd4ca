import { useEffect, useRef } from 'react';
import {
  Keyboard,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
  TextInput,
  type View,
} from 'react-native';
import { useStableCallback } from '@/components/hooks/useStableCallback';
import { appWindow } from '@/platform/window';

/** Leaves room for the field's error line and the control after it. */
const EXTRA_SCROLL_HEIGHT = 80;
const TOP_GAP = 12;

/**
 * Returns the props of a scroll view that keeps the focused input above the keyboard, and a function
 * that scrolls to a field. The scroll view starts at `top` in the window.
 */
export function useKeyboardScroll(top: number) {
  const ref = useRef<ScrollView>(null);
  const offset = useRef(0);
  const keyboardTop = useRef<number>(undefined);

  const scrollTo = useStableCallback((field: Pick<View, 'measureInWindow'>) =>
    field.measureInWindow((_x, y, _width, height) => {
      const bottom = keyboardTop.current ?? appWindow.size().height;
      const covered = Math.max(0, y + height + EXTRA_SCROLL_HEIGHT - bottom);
      const distance = Math.min(covered, y - TOP_GAP - top);
      if (distance !== 0) ref.current?.scrollTo({ y: offset.current + distance });
    }),
  );
  const revealInput = useStableCallback(() => {
    // Browsers, which have no keyboard events, reveal the focused input themselves.
    const input = keyboardTop.current && TextInput.State.currentlyFocusedInput();
    if (input) scrollTo(input);
  });

  useEffect(() => {
    const shown = Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) => {
      keyboardTop.current = endCoordinates.screenY;
      revealInput();
    });
    const hidden = Keyboard.addListener('keyboardDidHide', () => {
      keyboardTop.current = undefined;
    });
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, [revealInput]);

  const scrollProps = {
    ref,
    // Only iOS needs the insets: on Android the app's frame shrinks, which `onLayout` reports.
    automaticallyAdjustKeyboardInsets: true,
    onLayout: revealInput,
    // Focus events bubble up from the inputs.
    onFocus: revealInput,
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      offset.current = nativeEvent.contentOffset.y;
    },
    scrollEventThrottle: 16,
  };
  return { scrollProps, scrollTo };
}
