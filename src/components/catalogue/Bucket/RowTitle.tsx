/*
 * Renders a row's heading in upper case, in the theme's secondary font and at a size that follows
 * the title scale.
 */
import { View } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { VLKText } from '@/components/ui/VLKText';
import { useTitleScale } from '../Card';
import { styles } from './styles';

export function RowTitle({ title }: { title: string }) {
  const { fonts } = useRealm().theme;
  const fontSize = useTitleScale() * StyleMetrics.FONT_SIZE_TITLE;
  // No view means no leftover margin. The return stays below the hooks to keep their order fixed.
  if (!title) return null;
  return (
    <View style={styles.title}>
      <VLKText
        accessibilityRole="header"
        style={[styles.titleText, { fontFamily: fonts.secondaryName, fontSize }]}
      >
        {title.toUpperCase()}
      </VLKText>
    </View>
  );
}
