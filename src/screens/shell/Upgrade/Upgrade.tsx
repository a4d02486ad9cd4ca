/*
 * Tells the user to update and sends them to the store page of the running platform. Name, store
 * and theme all come from the realm context, while the button's text is local state, so that a
 * link that fails can report its error there.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { withLabels } from '@/components/hooks/withLabels';
import { LandingBackground } from '@/components/shell/LandingBackground';
import { Button } from '@/components/ui/Button';
import { Logo } from '@/components/ui/Logo';
import { VLKText } from '@/components/ui/VLKText';
import { back } from '@/platform/back';
import { links } from '@/platform/links';
import { getStoreListing } from '@/services/getStoreListing';
import { getLabel } from '@/services/translations';
import { isIos } from '@/services/utilities';
import { buildStyles } from './styles';

/** Replaces the app when the backend no longer supports its version. */
export const Upgrade = withLabels()(() => {
  const { theme, appSettings } = useRealm();
  const styles = buildStyles(theme);
  const { ios, android } = appSettings;
  const store = getStoreListing(appSettings);
  // An entry without a display name yields an empty string, so the labels still get a value to
  // insert.
  const appName = (isIos() ? ios : android).displayName ?? '';
  // Computed once on mount. After that, the text changes only when the store link fails.
  const [buttonText, setButtonText] = useState(() => getLabel('appUpdate', { appName }));

  // The back button must not lead into the outdated app.
  useEffect(() => back.onBack(() => true), []);

  // The rejection is handled here and goes no further. The handler stays on the button, so the
  // next press opens the link again.
  const openStore = () =>
    links.open(store.url).catch(() => setButtonText(getLabel('anErrorOccured')));

  return (
    <View style={styles.screen}>
      <LandingBackground />
      <View style={styles.column}>
        <Logo style={styles.logo} />
        <VLKText style={styles.text}>{getLabel('appVersionOutdated', { appName })}</VLKText>
        <VLKText style={styles.text}>
          {getLabel('appVersionUpdate', { platform: store.name })}
        </VLKText>
      </View>
      <View style={styles.footer}>
        <Button primary fullWidth text={buttonText} onPress={openStore} style={styles.button} />
      </View>
    </View>
  );
});
