import { AccessibilityInfo } from 'react-native';

let isReduced = false;
const update = (value: boolean) => {
  isReduced = value;
};
AccessibilityInfo.isReduceMotionEnabled().then(update);
AccessibilityInfo.addEventListener('reduceMotionChanged', update);

/** Whether the user has asked the system for less motion. */
export const isMotionReduced = () => isReduced;
