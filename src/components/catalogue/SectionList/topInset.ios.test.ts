import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { windowInsets } from '@/platform/window/insets';
import { getTopInset } from './topInset';

test('a list starts below the top bar of an iPhone with a tall status bar', () => {
  windowInsets.update({
    insets: { top: 59, right: 0, bottom: 34, left: 0 },
    frame: { x: 0, y: 0, width: 390, height: 844 },
  });
  const firstCard =
    (getTopInset().list.contentInset?.top ?? 0) + StyleMetrics.TOP_BAR_DRAW_BEHIND_OFFSET;
  expect(firstCard).toBeGreaterThan(59 + StyleMetrics.TOP_BAR_HEIGHT);
});
