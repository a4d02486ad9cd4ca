/*
 * Draws the two corner photos side by side in a layer that takes its size from the parent and adds
 * no height to it. On request, a black shade covers the lower part, so that text over it stays
 * readable. The whole layer, shade included, can also be dimmed.
 */
import { StyleSheet, View } from 'react-native';
import { withOpacity } from '@/assets/colours';
import { type ImageSource, images } from '@/assets/images';
import { Gradient } from '@/components/ui/Gradient';
import { PlaceholderImage } from '@/components/ui/Image';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { isTablet } from '@/services/utilities';

interface Props {
  image1?: string;
  image2?: string;
  showGradient?: boolean;
  isDimmed?: boolean;
}

const { BLACK_COLOR } = StyleMetrics;
/**
 * Black at zero opacity, so that the gradient changes only in opacity.
 */
const CLEAR = withOpacity(BLACK_COLOR, 0);
/**
 * Ends the upper fade and starts the lower one, so no edge shows where they meet.
 */
const DARK = withOpacity(BLACK_COLOR, 0.8);

/** The corner photos, which fill the space behind the comparison. */
export const FighterImageProfile = ({
  image1,
  image2,
  showGradient = false,
  isDimmed = false,
}: Props) => (
  <View style={[styles.container, isDimmed && styles.dimmed]}>
    <Photo uri={image1} placeholder={images.profilePlaceholderRed} />
    <Photo uri={image2} placeholder={images.profilePlaceholderBlue} />
    {showGradient && (
      <View style={styles.shade}>
        <View style={styles.upperFade}>
          <Gradient colors={[CLEAR, DARK]} />
        </View>
        <View style={styles.lowerFade}>
          <Gradient colors={[DARK, BLACK_COLOR]} />
        </View>
        <View style={styles.foot} />
      </View>
    )}
  </View>
);

/**
 * Without an address, the placeholder is itself the source, so there is no request for a photo
 * that does not exist.
 */
const Photo = ({ uri, placeholder }: { uri?: string; placeholder: ImageSource }) => (
  <PlaceholderImage
    source={uri ? { uri } : placeholder}
    placeholder={placeholder}
    requestedImageHeight={800}
    resizeMode={isTablet ? 'contain' : 'cover'}
    containerStyle={styles.photo}
    style={!isTablet && styles.phoneImage}
  />
);

/**
 * The shade starts at 20%, and its parts add up to the remaining 80: the first fade ends at 35%,
 * the second at 70%, and solid black fills the rest. On a phone 400 wide, a photo column is 180
 * wide and its image 360 high, unless the column is shorter.
 */
const styles = StyleSheet.create({
  container: { ...StyleSheet.absoluteFill, flexDirection: 'row', justifyContent: 'space-between' },
  dimmed: { opacity: 0.45 },
  photo: { width: '45%', height: '75%' },
  // Filling a phone's narrow column would crop the fighter's arms.
  phoneImage: {
    bottom: 'auto',
    width: '100%',
    height: 'auto',
    maxHeight: '100%',
    aspectRatio: 1 / 2,
  },
  // The flex values are percentages of the whole height.
  shade: { ...StyleSheet.absoluteFill, top: '20%' },
  upperFade: { flex: 15 },
  lowerFade: { flex: 35 },
  foot: { flex: 30, backgroundColor: BLACK_COLOR },
});
