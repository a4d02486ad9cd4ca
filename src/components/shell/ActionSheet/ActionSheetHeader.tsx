import { View } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { Icon } from '@/components/ui/Icon';
import { Touchable } from '@/components/ui/Touchable';
import { VLKText } from '@/components/ui/VLKText';
import { getLabel } from '@/services/translations';
import { buildStyles } from './styles';

interface Props {
  title: string;
  back?: () => void;
}

export function ActionSheetHeader({ title, back }: Props) {
  const styles = buildStyles(useRealm().theme);
  return (
    <View style={styles.header}>
      {back && (
        <Touchable
          onPress={back}
          hitSlop={12}
          accessibilityRole="button"
          accessibilityLabel={getLabel('back')}
          style={styles.back}
        >
          <Icon icon="ArrowLeft" width={12} height={12} style={styles.backIcon} />
        </Touchable>
      )}
      <VLKText style={styles.headerTitle} accessibilityRole="header">
        {title}
      </VLKText>
    </View>
  );
}
