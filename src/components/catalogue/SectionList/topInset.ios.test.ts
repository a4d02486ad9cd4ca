import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { navigation } from '@/platform/navigation';
import { getTopInset } from './topInset';

jest.mock('react-native-safe-area-context', () => ({
  ...jest.requireActual('react-native-safe-area-context'),
  initialWindowMetrics: { insets: { top: 59, right: 0, bottom: 34, left: 0 } },
}));

test('a list starts below the top bar of an iPhone with a tall status bar', async () => {
  await navigation.constants();
  const firstCard =
    (getTopInset().list.contentInset?.top ?? 0) + StyleMetrics.TOP_BAR_DRAW_BEHIND_OFFSET;
  expect(firstCard).toBeGreaterThan(59 + StyleMetrics.TOP_BAR_HEIGHT);
});
