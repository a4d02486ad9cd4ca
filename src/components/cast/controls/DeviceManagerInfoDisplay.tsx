/*
 * Fills the middle of the cast banner with one of two views, chosen by areControlsVisible. With
 * controls it shows an icon and the title of the video; without them it shows a cast icon and
 * label, with a transparent cast button laid over them. The visible part of both views uses
 * styles.info, which takes no touches, so a tap goes to what lies above or behind it.
 */
import { View } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { VLKText } from '@/components/ui/VLKText';
import { CastButton } from '@/platform/cast';
import { getLabel } from '@/services/translations';
import { DeviceManagerIcon } from './DeviceManagerIcon';
import { DeviceManagerText } from './DeviceManagerText';
import { buildTextStyles, styles } from './styles';

interface Props {
  areControlsVisible: boolean;
  /**
   * When this is empty, the connectedToChromecast label takes its place.
   */
  videoTitle: string;
}

/** The middle of the banner: what is being cast, or else the cast button. */
export function DeviceManagerInfoDisplay({ areControlsVisible, videoTitle }: Props) {
  if (!areControlsVisible) return <DeviceManagerScreenButton />;
  return (
    <View style={styles.info}>
      <DeviceManagerIcon name="ChromeCast" primary style={styles.infoIcon} />
      <DeviceManagerText small primary style={styles.infoTitle}>
        {videoTitle || getLabel('connectedToChromecast')}
      </DeviceManagerText>
    </View>
  );
}

/** Only the SDK's button can start a session, so an invisible one covers the whole banner. */
function DeviceManagerScreenButton() {
  const { label } = buildTextStyles(useRealm().theme);
  // The first part is only for the eye and is hidden from screen readers. The transparent button
  // comes second so that it lies on top and receives the tap, and it carries the label that a
  // screen reader announces.
  return (
    <>
      <View style={styles.info} aria-hidden>
        <CastButton tintColor={StyleMetrics.WHITE_COLOR} style={styles.castButton}>
          <DeviceManagerIcon name="ChromeCast" size={24} color={StyleMetrics.WHITE_COLOR} />
        </CastButton>
        <VLKText style={label}>{getLabel('chromeCast')}</VLKText>
      </View>
      <CastButton
        tintColor="transparent"
        accessibilityLabel={getLabel('chromeCast')}
        style={styles.invisibleCastButton}
      />
    </>
  );
}
