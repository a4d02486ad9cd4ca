/*
 * Shows the banner's title in capitals as an accessibility header, or nothing when the title is
 * empty.
 */
import { View } from 'react-native';
import type { HorizontalAlignment } from '@/api/contentModel';
import { useRealm } from '@/components/contexts/RealmContext';
import { useTextAlign } from '@/components/hooks/useTextAlign';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { VLKText } from '@/components/ui/VLKText';
import { convertAlignmentToFlex } from '@/services/utilities';
import { useTitleScale } from '../Card';
import { styles } from './styles';

interface Props {
  title: string;
  textAlign: HorizontalAlignment;
}

export function BannerTitle({ title, textAlign: alignment }: Props) {
  const { fonts } = useRealm().theme;
  // A scale of 1.5 on a base size of 20 would give 30. The check for an empty title comes after
  // the hooks, because React requires them to run in the same order on every render.
  const fontSize = useTitleScale() * StyleMetrics.FONT_SIZE_TITLE;
  const textAlign = useTextAlign(alignment);
  if (!title) return null;
  return (
    <View style={[styles.title, { alignItems: convertAlignmentToFlex(alignment) }]}>
      <VLKText
        accessibilityRole="header"
        style={[styles.titleText, { fontFamily: fonts.primaryName, fontSize, textAlign }]}
      >
        {title.toUpperCase()}
      </VLKText>
    </View>
  );
}
