import { useEffect, useRef } from 'react';
import {
  Keyboard,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
  TextInput,
} from 'react-native';
import { useStableCallback } from '@/components/hooks/useStableCallback';

/** Leaves room for the focused field's error line and the control after it. */
const EXTRA_SCROLL_HEIGHT = 80;

/** Returns the props of a scroll view that keeps the focused input above the keyboard. */
export function useKeyboardScroll() {
  const ref = useRef<ScrollView>(null);
  const offset = useRef(0);
  const keyboardTop = useRef<number>(undefined);

  const revealInput = useStableCallback(() => {
    const top = keyboardTop.current;
    if (top === undefined) return;
    TextInput.State.currentlyFocusedInput()?.measureInWindow((_x, y, _width, height) => {
      const covered = y + height + EXTRA_SCROLL_HEIGHT - top;
      if (covered > 0) ref.current?.scrollTo({ y: offset.current + covered });
    });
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

  return {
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
}
