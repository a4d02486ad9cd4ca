import { createContext } from 'react';

/**
 * react-native-screens reads these props from whichever screen is on top. An overlay is no native
 * screen and may set them too, so every screen receives the window's values.
 */
export const SystemBarsContext = createContext({
  navigationBarHidden: false,
  homeIndicatorHidden: false,
});
