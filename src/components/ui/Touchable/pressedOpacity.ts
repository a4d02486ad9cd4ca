/** Higher than React Native's default, so that pressed text stays readable. */
export const PRESSED_OPACITY = 0.6;
