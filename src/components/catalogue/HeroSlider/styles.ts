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
  scrim: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  // The text sets the hero's height, because on a small phone it can be taller than the image.
  behindText: { position: 'absolute', top: 0, start: 0 },
  overImage: { justifyContent: 'flex-end', paddingHorizontal: CONTENT_PADDING },
  belowImage: { padding: CONTENT_PADDING, paddingBottom: 0 },

  image: { marginBottom: GUTTER_SMALL },
  title: {
    marginBottom: GUTTER_SMALL,
    color: StyleMetrics.TITLE_COLOR,
    fontSize: 1.4 * FONT_SIZE_TITLE,
    lineHeight: 1.6 * FONT_SIZE_TITLE,
  },
  description: { color: StyleMetrics.GREY_COLOR },
  tags: { marginBottom: StyleMetrics.FONT_SIZE },
  buttons: { flexWrap: 'wrap' },

  // Keeps text below the image from overlapping the indicator.
  indicatorSpace: { paddingBottom: HERO_SLIDER_INDICATOR_OFFSET },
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

const verticalPlacements = {
  TOP: { justifyContent: 'flex-start' },
  MIDDLE: { justifyContent: 'center' },
  BOTTOM: {
    paddingBottom: CONTENT_PADDING + HERO_SLIDER_INDICATOR_SIZE + HERO_SLIDER_INDICATOR_OFFSET,
  },
} as const;

/** The styles that position content over the hero's image. */
export const getPlacement = ({ alignmentHorizontal, alignmentVertical }: HeroData) => [
  {
    paddingTop:
      getStatusBarHeight() +
      CONTENT_PADDING +
      (alignmentVertical === VerticalAlignment.TOP ? StyleMetrics.TOP_BAR_HEIGHT : 0),
  },
  alignmentVertical && verticalPlacements[alignmentVertical],
  { alignItems: convertAlignmentToFlex(alignmentHorizontal) },
];
