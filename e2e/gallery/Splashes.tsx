import { type ComponentProps, useEffect } from 'react';
import { View } from 'react-native';
import { images } from '../../src/assets/images';
import { eventManager } from '../../src/platform/events';
import { Splash } from '../../src/screens/Splash';
import { ThemeSetupManager } from '../../src/services/theme/ThemeSetupManager';

const Shown = (props: Omit<ComponentProps<typeof Splash>, 'componentId'>) => (
  <View style={{ height: 760, margin: -16 }}>
    <Splash componentId="splash" {...props} />
  </View>
);

export const SplashOverlay = () => (
  <Shown navigationType="overlay" showInitialAnimation delay={5000} />
);

export const SplashWithFooter = () => <Shown navigationType="root" />;

/** `&errors=1` and `&errors=2` show what becomes of failures: there is no realm to be fetched here. */
export function SplashInProgress() {
  useEffect(() => {
    const errorCount = Number(new URLSearchParams(location.search).get('errors'));
    const fail = async () => {
      for (let count = 0; count < errorCount; count++) await ThemeSetupManager.setup(images);
    };
    fail();
    const timer = setTimeout(() => eventManager.emit('progress', { progress: 62.5 }), 500);
    return () => clearTimeout(timer);
  }, []);
  return <Shown navigationType="root" showThemeSetup />;
}
