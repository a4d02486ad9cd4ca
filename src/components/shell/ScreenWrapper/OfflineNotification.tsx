/*
 * Renders a one-line alert bar with the translated label in capitals. It does not check the
 * connection itself, so its parent decides when it shows, and `style` comes last to override the
 * bar's own style.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { VLKText } from '@/components/ui/VLKText';
import { TestIDs } from '@/config/testIDs';
import { getLabel } from '@/services/translations';
import { buildStyles } from './styles';

export function OfflineNotification({ style }: { style?: StyleProp<ViewStyle> }) {
  const styles = buildStyles(useRealm().theme);
  return (
    <View style={[styles.offline, style]} role="alert">
      <VLKText style={styles.offlineText} numberOfLines={1} testID={TestIDs.CONNECTION_ERROR_TEXT}>
        {getLabel('noInternetAvailable').toUpperCase()}
      </VLKText>
    </View>
  );
}
