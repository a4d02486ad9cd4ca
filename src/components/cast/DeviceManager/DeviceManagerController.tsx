import { View } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { Icon } from '@/components/ui/Icon';
import { Loader } from '@/components/ui/Loader';
import { VLKText } from '@/components/ui/VLKText';
import { getLabel } from '@/services/translations';
import type { RootState } from '@/store';
import { ChromecastCastStates } from '@/store/chromecast/types';
import { useAppSelector } from '@/store/hooks';
import { buildStyles } from './styles';

const getCastState = (state: RootState) => state.data.chromecast.castState;

/** The banner that offers casting on a screen. */
export function DeviceManagerController() {
  const styles = buildStyles(useRealm().theme);
  const isConnecting = useAppSelector(getCastState) === ChromecastCastStates.CONNECTING;
  return (
    <View style={styles.banner}>
      <Icon icon="ChromeCast" width={18} height={18} />
      <VLKText style={styles.label} numberOfLines={1}>
        {getLabel('chromeCast')}
      </VLKText>
      {isConnecting && <Loader size={20} style={styles.loader} />}
    </View>
  );
}
