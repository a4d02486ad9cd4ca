import { memo } from 'react';
import { Animated, View } from 'react-native';
import { useDimensions } from '@/components/contexts/DimensionContext';
import { useRealm } from '@/components/contexts/RealmContext';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { range } from '@/services/utilities';
import { styles } from './styles';

interface Props {
  dataLength: number;
  /** The scroll position of the pager, in points. */
  scrollX: Animated.AnimatedInterpolation<number>;
}

/** One dot per slide, with the current one highlighted. */
export const SlideIndicator = memo(function SlideIndicator({ dataLength, scrollX }: Props) {
  const { width } = useDimensions();
  const { primary } = useRealm().theme.colors;
  const { GREY_COLOR } = StyleMetrics;

  return (
    <View style={styles.indicator} pointerEvents="none">
      {range(0, dataLength).map(slide => {
        const inputRange = [(slide - 1) * width, slide * width, (slide + 1) * width];
        const blend = (outputRange: string[] | number[]) =>
          scrollX.interpolate({ inputRange, outputRange, extrapolate: 'clamp' });
        return (
          <Animated.View
            key={slide}
            style={[
              styles.dot,
              {
                opacity: blend([0.4, 1, 0.4]),
                backgroundColor: blend([GREY_COLOR, primary, GREY_COLOR]),
                transform: [{ scale: blend([0.9, 1.2, 0.9]) }],
              },
            ]}
          />
        );
      })}
    </View>
  );
});
