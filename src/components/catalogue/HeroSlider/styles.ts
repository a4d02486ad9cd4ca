import { StyleSheet } from 'react-native';
import { type HeroData, VerticalAlignment } from '@/api/contentModel';
import { getStatusBarHeight, StyleMetrics } from '@/components/ui/StyleMetrics';
import { convertAlignmentToFlex } from '@/services/utilities';

const {
  CONTENT_PADDING,
  FONT_SIZE_TITLE,
  GUTTER_SMALL,
  HERO_SLIDER_INDICATOR_OFFSET,
  HERO_SLIDER_INDICATOR_SIZE,
} = StyleMetrics;

export const styles = StyleSheet.create({
  hero: { paddingBottom: GUTTER_SMALL },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  // Long texts on a small phone need more room than the picture has.
  behindTexts: { position: 'absolute', top: 0, start: 0 },
  onPicture: { justifyContent: 'flex-end', paddingHorizontal: CONTENT_PADDING },
  belowPicture: { padding: CONTENT_PADDING, paddingBottom: 0 },

  // Lines across a whole tablet are hard to read.
  texts: { maxWidth: StyleMetrics.MAX_TABLET_CONTENT_WIDTH },
  picture: { marginBottom: GUTTER_SMALL },
  title: {
    marginBottom: GUTTER_SMALL,
    color: StyleMetrics.TITLE_COLOR,
    fontSize: 1.4 * FONT_SIZE_TITLE,
    lineHeight: 1.6 * FONT_SIZE_TITLE,
  },
  description: { color: StyleMetrics.GREY_COLOR },
  tags: { marginBottom: StyleMetrics.FONT_SIZE },
  buttons: { flexWrap: 'wrap' },

  // Texts below the pictures would reach down to it.
  roomForIndicator: { paddingBottom: HERO_SLIDER_INDICATOR_OFFSET },
  indicator: {
    position: 'absolute',
    bottom: HERO_SLIDER_INDICATOR_OFFSET,
    left: 0,
    right: 0,
    flexDirection: 'row',
    justifyContent: 'center',
  },
  dot: {
    width: HERO_SLIDER_INDICATOR_SIZE,
    height: HERO_SLIDER_INDICATOR_SIZE,
    marginHorizontal: 5,
    borderRadius: HERO_SLIDER_INDICATOR_SIZE / 2,
  },
});

const places = {
  TOP: { justifyContent: 'flex-start' },
  MIDDLE: { justifyContent: 'center' },
  BOTTOM: {
    paddingBottom: CONTENT_PADDING + HERO_SLIDER_INDICATOR_SIZE + HERO_SLIDER_INDICATOR_OFFSET,
  },
} as const;

/** Where something stands on the picture. */
export const placeOf = ({ alignmentHorizontal, alignmentVertical }: HeroData) => [
  {
    paddingTop:
      getStatusBarHeight() +
      CONTENT_PADDING +
      (alignmentVertical === VerticalAlignment.TOP ? StyleMetrics.TOP_BAR_HEIGHT : 0),
  },
  alignmentVertical && places[alignmentVertical],
  { alignItems: convertAlignmentToFlex(alignmentHorizontal) },
];
