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
  return (
    <View style={[styles.container, fullScreen && styles.fullScreen]}>
      <VLKText style={styles.text} accessibilityRole="alert">
        {getLabel('sorrySomethingWentWrong')}
      </VLKText>
      <RetryButton onPress={onRetry} />
      {onBack && <OutlineButton label={getLabel('back')} onPress={onBack} />}
    </View>
  );
}

export const RetryButton = ({ onPress }: { onPress: () => void }) => (
  <OutlineButton label={getLabel('retryButton')} onPress={onPress} />
);

function OutlineButton({ label, onPress }: { label: string; onPress: () => void }) {
  const styles = buildStyles(useRealm().theme);
  return (
    <Pressable accessibilityRole="button" onPress={onPress} style={styles.button}>
      <VLKText style={styles.text}>{label}</VLKText>
    </Pressable>
  );
}
