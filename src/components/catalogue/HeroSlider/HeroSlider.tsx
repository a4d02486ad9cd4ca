import { View } from 'react-native';
import type { HeroData } from '@/api/contentModel';
import { useDimensions } from '@/components/contexts/DimensionContext';
import { useItemBoundaries } from '@/components/hooks/useItemBoundaries';
import { getStatusBarHeight, StyleMetrics } from '@/components/ui/StyleMetrics';
import { Hero } from './Hero';
import { HeroPager } from './HeroPager';

interface Props {
  heroes: HeroData[];
  /** Set when the slider is first on the page and has to clear the status bar itself. */
  withSpacing?: boolean;
}

const isShown = ({ enabled, background }: HeroData) => enabled && Boolean(background?.imageUrl);

/** The promotional slides at the top of a section. */
export function HeroSlider({ heroes, withSpacing = false }: Props) {
  const { width } = useDimensions();
  const [shown, withBoundary] = useItemBoundaries(heroes.filter(isShown), 'Hero');
  const renderHero = (hero: HeroData, key: string | number) =>
    withBoundary(hero, <Hero data={hero} />, key);

  const [first] = shown;
  if (!first) return <View style={{ height: StyleMetrics.TOP_BAR_HEIGHT }} />;
  if (shown.length === 1) return renderHero(first, width);
  return (
    <View style={withSpacing && { marginTop: getStatusBarHeight() }}>
      <HeroPager key={width} heroes={shown} width={width} renderHero={renderHero} />
    </View>
  );
}
