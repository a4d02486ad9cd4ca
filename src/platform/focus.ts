import { AccessibilityInfo, type View } from 'react-native';

/** Moves the focus of keyboards and screen readers. */
export function moveFocus(view: View | null) {
  if (view) AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
}

/** Moves the focus from something that closed to the view or, in a browser, to what had it before. */
export const returnFocus = moveFocus;

/** Only a hardware keyboard moves the focus. */
export const isFocusedByKey = (_view: unknown) => true;
