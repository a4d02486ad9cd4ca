import { useEffect, useState } from 'react';
import { AccessibilityInfo } from 'react-native';

export function useScreenReader() {
  const [isEnabled, setIsEnabled] = useState(false);
  useEffect(() => {
    AccessibilityInfo.isScreenReaderEnabled().then(value => value && setIsEnabled(true));
    const subscription = AccessibilityInfo.addEventListener('screenReaderChanged', setIsEnabled);
    return () => subscription.remove();
  }, []);
  return isEnabled;
}
