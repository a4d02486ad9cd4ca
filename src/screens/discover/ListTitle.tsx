import { StyleSheet } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { VLKText } from '@/components/ui/VLKText';
import { getLabel, type LabelKey } from '@/services/translations';
import { isTablet } from '@/services/utilities';

/** The heading above a grid of cards. */
export function ListTitle({ label }: { label: LabelKey }) {
  const { fonts } = useRealm().theme;
  return (
    <VLKText accessibilityRole="header" style={[styles.title, { fontFamily: fonts.primaryName }]}>
      {getLabel(label).toUpperCase()}
    </VLKText>
  );
}

const styles = StyleSheet.create({
  title: {
    // Lines up with the cards, which phones centre in the window.
    marginHorizontal: isTablet ? StyleMetrics.CARD_GAP : StyleMetrics.PADDING,
    marginVertical: StyleMetrics.GUTTER_SMALL,
    color: StyleMetrics.GREY_COLOR,
    fontSize: StyleMetrics.FONT_SIZE_TITLE,
    fontWeight: 'normal',
  },
});
