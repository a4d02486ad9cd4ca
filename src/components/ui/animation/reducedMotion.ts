import { AccessibilityInfo } from 'react-native';

let isReduced = false;
const update = (value: boolean) => {
  isReduced = value;
};
AccessibilityInfo.isReduceMotionEnabled().then(update);
AccessibilityInfo.addEventListener('reduceMotionChanged', update);

/** Whether the system's reduce-motion setting is on. */
export const isMotionReduced = () => isReduced;
