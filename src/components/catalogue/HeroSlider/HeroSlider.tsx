import { View } from 'react-native';
import type { HeroData } from '@/api/contentModel';
import { useDimensions } from '@/components/contexts/DimensionContext';
import { getStatusBarHeight, StyleMetrics } from '@/components/ui/StyleMetrics';
import type { AdConfig } from '@/store/video/types';
import { Hero } from './Hero';
import { HeroPager } from './HeroPager';

interface Props {
  heroes?: HeroData[];
  adConfig?: AdConfig;
  componentId: string;
  /** Nothing stands above it that keeps clear of the status bar. */
  withSpacing?: boolean;
}

const isShown = ({ enabled, background }: HeroData) => enabled && Boolean(background?.imageUrl);

/** What a section wants to be seen first. */
export function HeroSlider({ heroes = [], withSpacing = false, ...context }: Props) {
  const { width } = useDimensions();
  const shown = heroes.filter(isShown);
  const [first] = shown;
  if (!first) return <View style={{ height: StyleMetrics.TOP_BAR_HEIGHT }} />;
  if (shown.length === 1) return <Hero key={width} {...context} data={first} />;
  return (
    <View style={withSpacing && { marginTop: getStatusBarHeight() }}>
      <HeroPager key={width} {...context} heroes={shown} width={width} />
    </View>
  );
}
