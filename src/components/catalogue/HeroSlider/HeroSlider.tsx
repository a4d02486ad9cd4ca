/*
 * Filters the heroes down to those that can be shown and picks one of three results: a spacer for
 * none, a plain hero for one, or a pager for several. Both of the latter draw heroes through the
 * same function, which wraps them in an item boundary. Height is state inside the hero, so the
 * keys based on the window width are what make it be measured again.
 */
import { memo, useState } from 'react';
import { View } from 'react-native';
import type { HeroData } from '@/api/contentModel';
import { useDimensions } from '@/components/contexts/DimensionContext';
import { useItemBoundaries } from '@/components/hooks/useItemBoundaries';
import { ProgressiveImage } from '@/components/ui/Image';
import { ImageGradient } from '@/components/ui/ImageGradient';
import { getStatusBarHeight, StyleMetrics } from '@/components/ui/StyleMetrics';
import { HeroPager } from './HeroPager';
import { HeroText } from './HeroText';
import { getHeroHeight, isEnabled, withInlineText } from './layout';
import { pageSnapStyle } from './pageSnapStyle';
import { getPlacement, styles } from './styles';
import { TitleImage } from './TitleImage';

interface Props {
  heroes: HeroData[];
  /** Set when the slider is first on the page and has to clear the status bar itself. */
  withSpacing?: boolean;
  /** The anchor bar above already clears the status bar. */
  isBelowAnchors?: boolean;
}

/**
 * A hero needs both the enabled flag and an image URL; a missing background counts as hidden.
 */
const isShown = ({ enabled, background }: HeroData) => enabled && Boolean(background?.imageUrl);

/** The promotional slides at the top of a section. */
export function HeroSlider({ heroes, withSpacing = false, isBelowAnchors = false }: Props) {
  const { width } = useDimensions();
  const [shown, withBoundary] = useItemBoundaries(heroes.filter(isShown), 'Hero');
  // The pager supplies a key per hero, while the single hero below gets the window width as its
  // key.
  const renderHero = (hero: HeroData, key: string | number) =>
    withBoundary(hero, <Hero data={hero} />, key);

  // Taken from the list the hook returns, not from the heroes prop, so the choice below rests on
  // what will really be drawn.
  const [first] = shown;
  if (!first) {
    // The spacer keeps the content that follows clear of the top bar. Below the anchor bar, it is
    // only as high as the top bar.
    const statusBarHeight = isBelowAnchors ? 0 : getStatusBarHeight();
    return <View style={{ height: statusBarHeight + StyleMetrics.TOP_BAR_HEIGHT }} />;
  }
  // A change of width, say from 400 to 800, changes the key and remounts the hero with a fresh
  // height. The pager is keyed the same way, which also resets its scroll offset to match the new
  // page width.
  if (shown.length === 1) return renderHero(first, width);
  return (
    <View style={withSpacing && { marginTop: getStatusBarHeight() }}>
      <HeroPager key={width} heroes={shown} width={width} renderHero={renderHero} />
    </View>
  );
}

/**
 * Later children paint over earlier ones: the scrim comes first, then the gradient, then the title
 * image. The text block follows the image, so it ends up on top when the two overlap.
 */
const Hero = memo(function Hero({ data }: { data: HeroData }) {
  const { width } = useDimensions();
  // The height is fixed at mount, so that a mobile browser's collapsing bars do not resize it.
  const [height] = useState(getHeroHeight);
  // The image URL is split off and the other background fields go to the gradient. The fallback
  // object guards against a hero without a background.
  const { imageUrl: uri = '', ...gradients } = data.background ?? {};

  return (
    <View style={[styles.hero, pageSnapStyle, { width }]}>
      <ProgressiveImage
        source={{ uri }}
        width={width}
        height={height}
        style={withInlineText && styles.behindText}
      >
        {withInlineText && <View style={styles.scrim} />}
        <ImageGradient {...gradients} height={height} />
        {!withInlineText && data.titleImage && isEnabled(data.heroComponentsDisplay?.showTitle) && (
          <View style={[styles.overImage, getPlacement(data), { minHeight: height }]}>
            <TitleImage data={data} />
          </View>
        )}
      </ProgressiveImage>
      <HeroText data={data} imageHeight={height} />
    </View>
  );
});
