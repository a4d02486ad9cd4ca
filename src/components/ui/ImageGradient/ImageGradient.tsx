/*
 * Covers the chosen edges of a picture with gradients between transparent and the page's
 * background colour. The theme's colour is expanded into four stops, which are used in order at
 * the right and bottom and reversed at the left and top. The bands are positioned absolutely
 * within the parent and ignore touches.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { withOpacity } from '@/assets/colours';
import { useLayout } from '@/components/contexts/LayoutContext';
import { useRealm } from '@/components/contexts/RealmContext';
import { Gradient } from '../Gradient';
import { styles } from './styles';

/**
 * The flags are independent, so any combination of edges works, and with none set nothing is
 * rendered.
 */
interface Props {
  gradientTop?: boolean;
  gradientBottom?: boolean;
  /** Where lines begin, which is at the right in some languages. */
  gradientLeft?: boolean;
  gradientRight?: boolean;
  /** Of the picture. */
  height: number;
}

/** Lets the edges of a picture pass into the page. */
export const ImageGradient = memo(function ImageGradient({
  gradientTop = false,
  gradientBottom = false,
  gradientLeft = false,
  gradientRight = false,
  height,
}: Props) {
  const { isRTL } = useLayout();
  const { background } = useRealm().theme.colors;
  const appearing = [
    withOpacity(background, 0),
    withOpacity(background, 0.2),
    withOpacity(background, 0.55),
    withOpacity(background, 1),
  ] as const;
  // Named by opacity, from 0 through 0.2 and 0.55 to 1, so that the reversed list reuses the same
  // four colours.
  const [clear, faint, dense, solid] = appearing;
  const vanishing = [solid, dense, faint, clear] as const;
  // Swaps the flags in RTL: `gradientRight` alone becomes `[true, false]` and renders the left
  // band. The top and bottom flags do not depend on direction.
  const [isLeft, isRight] = isRTL ? [gradientRight, gradientLeft] : [gradientLeft, gradientRight];

  return (
    <>
      {isLeft && (
        <View style={[styles.side, styles.left, { height }]} pointerEvents="none">
          <Gradient colours={vanishing} isSideways />
        </View>
      )}
      {gradientTop && (
        <View style={[styles.band, styles.top]} pointerEvents="none">
          <Gradient colours={vanishing} />
        </View>
      )}
      {isRight && (
        <View style={[styles.side, styles.right, { height }]} pointerEvents="none">
          <Gradient colours={appearing} isSideways />
        </View>
      )}
      {gradientBottom && (
        <View style={[styles.band, styles.bottom]} pointerEvents="none">
          <Gradient colours={appearing} />
        </View>
      )}
    </>
  );
});
