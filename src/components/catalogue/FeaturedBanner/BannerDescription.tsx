/*
 * Shows the banner's description in the realm's primary font, limited to six lines.
 */
import { View } from 'react-native';
import type { HorizontalAlignment } from '@/api/contentModel';
import { useRealm } from '@/components/contexts/RealmContext';
import { useTextAlign } from '@/components/hooks/useTextAlign';
import { VLKText } from '@/components/ui/VLKText';
import { convertAlignmentToFlex } from '@/services/utilities';
import { styles } from './styles';

interface Props {
  description: string;
  textAlign: HorizontalAlignment;
}

export function BannerDescription({ description, textAlign: alignment }: Props) {
  const { fonts } = useRealm().theme;
  // The converted alignment places the text box within the full-width View, while this value
  // aligns the lines inside the box. Both are needed for a text that wraps.
  const textAlign = useTextAlign(alignment);
  return (
    <View style={[styles.description, { alignItems: convertAlignmentToFlex(alignment) }]}>
      <VLKText
        numberOfLines={6}
        style={[styles.descriptionText, { fontFamily: fonts.primaryName, textAlign }]}
      >
        {description}
      </VLKText>
    </View>
  );
}
