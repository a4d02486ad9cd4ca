/*
 * Renders the bottom of the splash: a sponsor line if the realm's settings have a sponsorship
 * logo, and the app version if the environment asks for it. The two conditions are independent, so
 * both, one or neither may appear.
 */
import { View } from 'react-native';
import { images } from '@/assets/images';
import { useRealm } from '@/components/contexts/RealmContext';
import { FixedRatioImage } from '@/components/ui/Image';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { VLKText } from '@/components/ui/VLKText';
import { getEnvVar } from '@/config/environment';
import { DependencyManager, DeviceInfo } from '@/services/dependencyManager';
import { getLabel } from '@/services/translations';
import { buildStyles } from './styles';

/** Shows the realm's sponsor, and the version in test builds. */
export function Footer() {
  const styles = buildStyles(useRealm().theme);
  // The realm's raw data is read without a subscription, so a later change shows only at the next
  // render. Until the manager has an instance, realm is undefined and the sponsor is left out.
  const realm = DependencyManager.getInstance()?.realmService.dataRaw;
  const { appVersion, buildNumber } = DeviceInfo;
  return (
    <>
      {realm?.settings.SPONSORSHIP_LOGO && (
        <View style={styles.footer}>
          <VLKText style={styles.text}>{getLabel('presentedBy')}</VLKText>
          <FixedRatioImage
            source={images.sponsorLogo}
            width={StyleMetrics.LOGO_WIDTH}
            maxHeight={36}
            resizeMode="contain"
          />
        </View>
      )}
      {getEnvVar('SHOW_APP_VERSION') && (
        <VLKText style={styles.version}>{`Version ${appVersion} (${buildNumber})`}</VLKText>
      )}
    </>
  );
}
