import type { ViewProps } from 'react-native';

const ACTIONS = [{ name: 'increment' }, { name: 'decrement' }];

/** Makes a view a slider that a screen reader can adjust. */
export const getSliderProps = (step: (steps: number) => void): ViewProps => ({
  accessible: true,
  accessibilityRole: 'adjustable',
  accessibilityActions: ACTIONS,
  onAccessibilityAction: ({ nativeEvent }) => step(nativeEvent.actionName === 'increment' ? 1 : -1),
});
