/*
 * Renders a title in capitals, announced as a header, at a font size scaled by `useTitleScale`.
 */
import { View } from 'react-native';
import { useTitleScale } from '../Card';
import { useRealm } from '../RealmContext';
import { StyleMetrics } from '../StyleMetrics';
import { VLKText } from '../VLKText';
import { styles } from './styles';

export function RowTitle({ title }: { title: string }) {
  const { fonts } = useRealm().theme;
  const fontSize = useTitleScale() * StyleMetrics.FONT_SIZE_TITLE;
  // Returns only after the hooks, whose order must be the same in renders with and without a
  // title.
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
