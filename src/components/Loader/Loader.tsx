/*
 * Shows a spinning picture, driven by one animated value that runs from 0 to 1 in an endless loop.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, type StyleProp, type ViewStyle } from 'react-native';
import { images } from '../../assets/images';
import { getEnvVar } from '../../config/environment';
import { TestIDs } from '../../config/testIDs';
import { AppImage } from '../Image';
import { nativeDriver } from '../nativeDriver';
import { styles } from './styles';

interface Props {
  size?: number;
  style?: StyleProp<ViewStyle>;
}

/** Covers its parent while something is on its way. */
export function Loader({ size = 40, style }: Props) {
  // The initialiser runs on the first render only, so later renders keep the same value and the
  // spin goes on undisturbed.
  const [turn] = useState(() => new Animated.Value(0));

  useEffect(() => {
    // End-to-end tests wait for the app to come to rest.
    if (getEnvVar('E2E_ENABLED')) return;
    const spin = Animated.loop(
      Animated.timing(turn, {
        toValue: 1,
        duration: 1500,
        easing: Easing.linear,
        useNativeDriver: nativeDriver,
      }),
    );
    spin.start();
    // Ends the loop on unmount, as it would never finish by itself.
    return () => spin.stop();
  }, [turn]);

  // Halfway through a turn, after 750 ms, 0.5 gives 180 degrees. The end looks like the start, so
  // the loop restarts without a jump.
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <Animated.View
      style={[styles.container, { minHeight: size }, style]}
      testID={TestIDs.LOADER}
      accessibilityRole="progressbar"
    >
      <AppImage
        source={images.loaderRed}
        style={{ width: size, height: size, transform: [{ rotate }] }}
      />
    </Animated.View>
  );
}
