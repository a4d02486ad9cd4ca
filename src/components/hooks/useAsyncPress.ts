import { useRef, useState } from 'react';

/** Returns the props of a button that runs the action once at a time. The action must not reject. */
export function useAsyncPress(action: () => Promise<unknown>) {
  const [isLoading, setIsLoading] = useState(false);
  // A second tap can arrive before the button has re-rendered.
  const isRunning = useRef(false);

  async function onPress() {
    if (isRunning.current) return;
    isRunning.current = true;
    setIsLoading(true);
    try {
      await action();
    } finally {
      isRunning.current = false;
      setIsLoading(false);
    }
  }
  return { isLoading, onPress };
}
