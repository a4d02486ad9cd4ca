/*
 * Shows who broadcasts an event: a logo if there is a URL, otherwise the name, and a "not
 * available" text if both are missing. The logo is measured first, because its aspect ratio
 * decides both its height class and its width. The size key, large or small, selects from HEIGHTS
 * and from the font styles alike, so both need the same keys.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { AppImage, useImageSize } from '@/components/ui/Image';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { VLKText } from '@/components/ui/VLKText';
import { getLabel } from '@/services/translations';
import { isTablet } from '@/services/utilities';

interface Props {
  logoUrl?: string;
  name?: string;
  /** Adds the "available on" label, and uses a larger size on tablets. */
  featured?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Wide logos get less height, because they look bigger at the same height. */
const HEIGHTS = { large: { wide: 35, other: 40 }, small: { wide: 28, other: 32 } };

/** The local broadcaster of a geo-blocked event. */
export const WhereToWatch = memo(function WhereToWatch({
  logoUrl,
  name,
  featured = false,
  style,
}: Props) {
  const { colors, fonts } = useRealm().theme;
  const logo = useImageSize(logoUrl);
  const size = isTablet && featured ? 'large' : 'small';

  // This return has to stay below the hooks, which must run in the same order on every render.
  if (!logoUrl && !name) {
    return (
      <View style={[styles.container, style]}>
        <VLKText style={[styles.notAvailable, styles[size], { fontFamily: fonts.secondaryName }]}>
          {getLabel('wtwNotAvailable')}
        </VLKText>
      </View>
    );
  }

  // Zero stands for a logo without a usable size. It also guards the division against a height of
  // 0, and the image is not rendered while it lasts.
  const aspect = logo && logo.height > 0 ? logo.width / logo.height : 0;
  // At the small size a 300 x 100 logo has aspect 3 and becomes 84 x 28, while a 120 x 100 logo
  // has aspect 1.2 and becomes 38.4 x 32. Before a size is known the wide height applies, and as
  // minHeight it reserves room so that the layout moves less when the logo appears.
  const height = HEIGHTS[size][logo && aspect <= 1.5 ? 'other' : 'wide'];
  return (
    <View
      style={[
        styles.container,
        featured && styles.featured,
        !!logoUrl && { minHeight: height },
        style,
      ]}
    >
      {featured && (
        <VLKText style={[styles.availableOn, { fontFamily: fonts.primaryName }]}>
          {getLabel('availableOn')}
        </VLKText>
      )}
      {logoUrl ? (
        aspect > 0 && (
          <AppImage
            // As a string it keeps the URL that has been measured, so it loads only once.
            source={logoUrl}
            resizeMode="contain"
            style={{ width: aspect * height, maxWidth: '100%', height }}
          />
        )
      ) : (
        <VLKText
          numberOfLines={1}
          style={[
            styles.name,
            styles[size],
            { backgroundColor: colors.primary, fontFamily: fonts.primaryName },
          ]}
        >
          {name}
        </VLKText>
      )}
    </View>
  );
});

/**
 * On phones the container fills the free height and pushes its content to the bottom; on tablets
 * it adds nothing.
 */
const styles = StyleSheet.create({
  container: isTablet ? {} : { flexGrow: 1, justifyContent: 'flex-end' },
  featured: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: StyleMetrics.GUTTER_X_SMALL,
    marginBottom: StyleMetrics.GUTTER_SMALL,
  },
  availableOn: { color: StyleMetrics.WHITE_COLOR, fontSize: StyleMetrics.FONT_SIZE_SMALL },
  name: {
    overflow: 'hidden',
    paddingVertical: 2,
    paddingHorizontal: StyleMetrics.GUTTER_X_SMALL,
    borderRadius: 2,
    color: StyleMetrics.WHITE_COLOR,
  },
  notAvailable: { color: StyleMetrics.TEXT_COLOR, textAlign: 'center' },
  large: { fontSize: StyleMetrics.FONT_SIZE_SMALL },
  small: { fontSize: StyleMetrics.FONT_SIZE_SMALLER },
});
