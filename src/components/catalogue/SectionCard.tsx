import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { images } from '@/assets/images';
import { useRealm } from '@/components/contexts/RealmContext';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { VLKText } from '@/components/ui/VLKText';
import { Screens } from '@/config/screens';
import { BOTTOM_TABS_HIDDEN, navigate } from '@/navigation';
import { CardImage, CardTouchable } from './Card';

interface Props {
  /** The section that the card opens. */
  sectionName?: string;
  title?: string;
  thumbnailUrl?: string;
  withMetadata?: boolean;
  componentId: string;
  testID?: string;
}

export const SectionCard = memo(function SectionCard({
  sectionName,
  title = '',
  thumbnailUrl,
  withMetadata = false,
  componentId,
  testID,
}: Props) {
  const { fonts } = useRealm().theme;
  const size = StyleMetrics.SECTION_CARD_WIDTH;
  const open = () =>
    sectionName &&
    navigate({
      componentId,
      screen: Screens.CUSTOM_SECTION,
      title,
      passProps: { section: sectionName },
      options: { bottomTabs: BOTTOM_TABS_HIDDEN },
    });
  const isTitled = title !== '' && withMetadata;

  return (
    <CardTouchable label={[title || sectionName]} onPress={open} testID={testID}>
      <CardImage
        width={size}
        height={size}
        thumbnailUrl={thumbnailUrl}
        placeholder={images.sectionThumbnail}
        hasGradient={isTitled}
      >
        {isTitled && (
          <VLKText numberOfLines={2} style={[styles.title, { fontFamily: fonts.primaryName }]}>
            {title.toUpperCase()}
          </VLKText>
        )}
      </CardImage>
    </CardTouchable>
  );
});

const styles = StyleSheet.create({
  title: {
    position: 'absolute',
    bottom: StyleMetrics.GUTTER_SMALL,
    left: StyleMetrics.GUTTER_X_SMALL,
    right: StyleMetrics.GUTTER_X_SMALL,
    color: StyleMetrics.WHITE_COLOR,
    fontSize: StyleMetrics.FONT_SIZE_SMALL,
    textAlign: 'center',
  },
});
