import { memo } from 'react';
import { View } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { styles } from './styles';

interface Props {
  /** `duration` and `watchProgress` are in seconds. */
  duration: number;
  watchProgress?: number;
}

/** A bar that shows how much of the video the user has watched. */
export const CardProgress = memo(function CardProgress({ duration, watchProgress = 0 }: Props) {
  const { colors } = useRealm().theme;
  const width = `${Math.ceil((watchProgress / duration) * 100)}%` as const;
  return (
    <View style={styles.track}>
      <View style={[styles.progress, { width, backgroundColor: colors.primary }]} />
    </View>
  );
});
