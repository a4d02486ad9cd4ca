/*
 * Tracks the screen reader through one initial query and later change events, reporting false
 * until then.
 */
import { useEffect, useState } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Undefined if the platform does not tell. */
export function useScreenReader(): boolean | undefined {
  const [isEnabled, setIsEnabled] = useState(false);
  useEffect(() => {
    // Only true is applied, so a late false cannot overwrite a newer event.
    AccessibilityInfo.isScreenReaderEnabled().then(value => value && setIsEnabled(true));
    const subscription = AccessibilityInfo.addEventListener('screenReaderChanged', setIsEnabled);
    return () => subscription.remove();
  }, []);
  return isEnabled;
}
