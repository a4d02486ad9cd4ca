import { type StyleProp, View, type ViewStyle } from 'react-native';
import { images } from '@/assets/images';
import { getEnvVar } from '@/config/environment';
import { TestIDs } from '@/config/testIDs';
import { AppImage } from '../Image';
import { styles } from './styles';
import { Turning } from './Turning';

interface Props {
  size?: number;
  style?: StyleProp<ViewStyle>;
}

/** Covers its parent while something is on its way. */
export const Loader = ({ size = 40, style }: Props) => (
  <View
    style={[styles.container, { minHeight: size }, style]}
    testID={TestIDs.LOADER}
    accessibilityRole="progressbar"
  >
    {/* End-to-end tests wait for the app to come to rest. */}
    <Turning isStill={Boolean(getEnvVar('E2E_ENABLED'))}>
      <AppImage source={images.loaderRed} style={{ width: size, height: size }} />
    </Turning>
  </View>
);
