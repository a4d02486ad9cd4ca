/*
 * Shows an accessible loading indicator: a rotating image centred in a layer over the parent.
 * `Spinner` supplies the rotation, while the component here sets the size, the tint and the layer.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { images } from '@/assets/images';
import { getEnvVar } from '@/config/environment';
import { TestIDs } from '@/config/testIDs';
import { getLabel } from '@/services/translations';
import { AppImage } from '../Image';
import { Spinner } from './Spinner';

interface Props {
  /**
   * Both sides of the square image, and the container's minimum height, so that a lower parent
   * does not squeeze the layer.
   */
  size?: number;
  color?: string;
  /**
   * Merged last, so it can override the layer's position and minimum height.
   */
  style?: StyleProp<ViewStyle>;
}

/** A spinner that covers its parent. */
export const Loader = ({ size = 40, color, style }: Props) => (
  <View
    style={[styles.container, { minHeight: size }, style]}
    testID={TestIDs.LOADER}
    accessibilityRole="progressbar"
    accessibilityLabel={getLabel('loading')}
  >
    {/* End-to-end tests wait until no animation is running. */}
    <Spinner isPaused={Boolean(getEnvVar('E2E_ENABLED'))}>
      <AppImage source={images.loaderRed} tintColor={color} style={{ width: size, height: size }} />
    </Spinner>
  </View>
);

const styles = StyleSheet.create({
  container: {
    ...StyleSheet.absoluteFill,
    zIndex: 10,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
