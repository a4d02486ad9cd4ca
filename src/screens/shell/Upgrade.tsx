/*
 * Shows a full-screen notice with a logo, two lines of text and a button that opens the store
 * page. The realm's settings supply the app name and the store listing, and its theme supplies the
 * font. A failed link changes the button's text.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { withLabels } from '@/components/hooks/withLabels';
import { LandingBackground } from '@/components/shell/LandingBackground';
import { Button } from '@/components/ui/Button';
import { Logo } from '@/components/ui/Logo';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { VLKText } from '@/components/ui/VLKText';
import { back } from '@/platform/back';
import { links } from '@/platform/links';
import { getStoreListing } from '@/services/getStoreListing';
import type { RealmTheme } from '@/services/realm';
import { getLabel } from '@/services/translations';
import { getTopMarginForPlatform, isIos } from '@/services/utilities';

/** Replaces the app when the backend no longer supports its version. */
export const Upgrade = withLabels()(() => {
  const { theme, appSettings } = useRealm();
  const styles = buildStyles(theme);
  const { ios, android } = appSettings;
  const store = getStoreListing(appSettings);
  // The name comes from the settings of the running platform. If it has none, the labels get an
  // empty name.
  const appName = (isIos() ? ios : android).displayName ?? '';
  // The label is state because a failed link replaces it. The initialiser runs on mount only, so a
  // later change of `appName` does not reach the button.
  const [buttonText, setButtonText] = useState(() => getLabel('appUpdate', { appName }));

  // The back button must not lead into the outdated app.
  useEffect(() => back.onBack(() => true), []);

  // The button keeps this handler after a failure, so pressing the error text tries again.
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

/**
 * A function, because the font depends on the realm. The column's gap of 20 is taken off the
 * logo's margin, so the space below the logo adds up to one `FONT_SIZE_TITLE`: a title size of 30
 * would give 10 + 20. The footer is positioned absolutely and takes no space in the layout, so the
 * column's bottom padding of 200 moves the centred text up, away from the button.
 */
const buildStyles = ({ fonts }: RealmTheme) =>
  StyleSheet.create({
    screen: {
      flex: 1,
      marginTop: getTopMarginForPlatform(),
      backgroundColor: StyleMetrics.BLACK_COLOR,
    },
    column: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      gap: 20,
      padding: 40,
      paddingBottom: 200,
    },
    logo: {
      width: '100%',
      height: 4 * StyleMetrics.FONT_SIZE_TITLE,
      marginBottom: StyleMetrics.FONT_SIZE_TITLE - 20,
    },
    text: {
      color: StyleMetrics.WHITE_COLOR,
      fontFamily: fonts.secondaryName,
      fontSize: StyleMetrics.FONT_SIZE,
      textAlign: 'center',
    },
    footer: { position: 'absolute', bottom: 30, left: 40, right: 40, alignItems: 'center' },
    button: { maxWidth: 860, marginHorizontal: 0, marginBottom: 0 },
  });
