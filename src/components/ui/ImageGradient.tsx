/*
 * Lays up to four gradients in the page's background colour over the edges of an image. One list
 * of four stops serves them all: the right and bottom edges use it in order, the left and top
 * edges in reverse. The fragment adds no view of its own, so the absolutely positioned bands are
 * placed against the parent, which has to be the box of the image.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { withOpacity } from '@/assets/colours';
import { useLayout } from '@/components/contexts/LayoutContext';
import { useRealm } from '@/components/contexts/RealmContext';
import { Gradient } from './Gradient';
import { StyleMetrics } from './StyleMetrics';

/**
 * Each edge is off unless asked for. `height` reaches only the left and right bands, as the top
 * and bottom ones have a fixed height.
 */
interface Props {
  gradientTop?: boolean;
  gradientBottom?: boolean;
  /** The leading edge, which is on the right in RTL languages. */
  gradientLeft?: boolean;
  gradientRight?: boolean;
  /** The height of the image. */
  height: number;
}

/** The gradient stops from transparent to the page background. */
export const getFadeColors = (background: string) =>
  [
    withOpacity(background, 0),
    withOpacity(background, 0.2),
    withOpacity(background, 0.55),
    withOpacity(background, 1),
  ] as const;

/** Fades the edges of an image into the page background. */
export const ImageGradient = memo(function ImageGradient({
  gradientTop = false,
  gradientBottom = false,
  gradientLeft = false,
  gradientRight = false,
  height,
}: Props) {
  const { isRTL } = useLayout();
  const { background } = useRealm().theme.colors;
  const fadeIn = getFadeColors(background);
  // The opacities rise by 0.2, 0.35 and 0.45, so the fade steepens towards the solid end.
  const [clear, faint, dense, solid] = fadeIn;
  const fadeOut = [solid, dense, faint, clear] as const;
  // In RTL the two flags trade places: `gradientLeft` alone gives `[false, true]`, which renders
  // the right band.
  const [isLeft, isRight] = isRTL ? [gradientRight, gradientLeft] : [gradientLeft, gradientRight];

  // `pointerEvents="none"` lets touches through to whatever lies under the bands.
  return (
    <>
      {isLeft && (
        <View style={[styles.side, styles.left, { height }]} pointerEvents="none">
          <Gradient colors={fadeOut} horizontal />
        </View>
      )}
      {gradientTop && (
        <View style={[styles.band, styles.top]} pointerEvents="none">
          <Gradient colors={fadeOut} />
        </View>
      )}
      {isRight && (
        <View style={[styles.side, styles.right, { height }]} pointerEvents="none">
          <Gradient colors={fadeIn} horizontal />
        </View>
      )}
      {gradientBottom && (
        <View style={[styles.band, styles.bottom]} pointerEvents="none">
          <Gradient colors={fadeIn} />
        </View>
      )}
    </>
  );
});

const styles = StyleSheet.create({
  side: { position: 'absolute', top: 0, width: StyleMetrics.GRADIENT_WIDTH },
  left: { left: 0 },
  right: { right: 0 },
  band: { position: 'absolute', left: 0, right: 0, height: StyleMetrics.GRADIENT_HEIGHT },
  top: { top: 0 },
  bottom: { bottom: 0 },
});
