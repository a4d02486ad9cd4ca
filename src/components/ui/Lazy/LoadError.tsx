import { Pressable, View } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { getLabel } from '@/services/translations';
import { VLKText } from '../VLKText';
import { buildStyles } from './styles';

interface Props {
  onRetry: () => void;
  onBack?: () => void;
  fullScreen?: boolean;
}

/** Replaces content that failed to load. It avoids `Button`, which is itself in a lazy chunk. */
export function LoadError({ onRetry, onBack, fullScreen = false }: Props) {
  const styles = buildStyles(useRealm().theme);
  const renderButton = (label: string, onPress: () => void) => (
    <Pressable accessibilityRole="button" onPress={onPress} style={styles.button}>
      <VLKText style={styles.text}>{label}</VLKText>
    </Pressable>
  );
  return (
    <View style={[styles.container, fullScreen && styles.fullScreen]}>
      <VLKText style={styles.text} accessibilityRole="alert">
        {getLabel('sorrySomethingWentWrong')}
      </VLKText>
      {renderButton(getLabel('retryButton'), onRetry)}
      {onBack && renderButton(getLabel('back'), onBack)}
    </View>
  );
}
