/*
 * Mounts the splash screen in a fixed-height frame, once for each state it can show. The variant
 * with theme setup also stands in for the theme service, emitting a single event half a second
 * after mounting.
 */
import { type ComponentProps, useEffect } from 'react';
import { View } from 'react-native';
import { EventManager } from '@/platform/events';
import { Splash } from '@/screens/shell/Splash';
import { ThemeSetupEvent } from '@/services/theme';

const SplashFrame = (props: Omit<ComponentProps<typeof Splash>, 'componentId'>) => (
  <View style={{ height: 760, margin: -16 }}>
    <Splash componentId="splash" {...props} />
  </View>
);

export const SplashOverlay = () => (
  <SplashFrame navigationType="overlay" showInitialAnimation delay={5000} />
);

export const SplashWithFooter = () => <SplashFrame navigationType="root" />;

/**
 * Without `errors` in the URL, `get` returns null and `Number(null)` is 0, so the progress event
 * is sent.
 */
const errorCount = Number(new URLSearchParams(location.search).get('errors'));

/** `&errors=1` and `&errors=2` show the failure states. */
export function SplashInProgress() {
  useEffect(() => {
    // The delay lets the splash mount and subscribe before the event is emitted.
    const timer = setTimeout(() => {
      if (errorCount > 0) EventManager.emit(ThemeSetupEvent.FAILURE, { error: true, errorCount });
      else EventManager.emit(ThemeSetupEvent.PROGRESS, { progress: 62.5 });
    }, 500);
    return () => clearTimeout(timer);
  }, []);
  return <SplashFrame navigationType="root" showThemeSetup />;
}
