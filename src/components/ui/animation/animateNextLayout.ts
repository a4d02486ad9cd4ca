import { LayoutAnimation } from 'react-native';
import { isMotionReduced } from './reducedMotion';

/** Animates the layout changes of the next render. Browsers apply them at once. */
export function animateNextLayout(easing: 'easeInEaseOut' | 'linear' = 'easeInEaseOut') {
  if (!isMotionReduced()) LayoutAnimation.configureNext(LayoutAnimation.Presets[easing]);
}
