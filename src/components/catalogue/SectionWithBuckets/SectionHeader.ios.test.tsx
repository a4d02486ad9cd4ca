import { screen } from '@testing-library/react-native';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { windowInsets } from '@/platform/window/insets';
import { renderInApp } from '@/testing/renderInApp';
import { SectionHeader } from './SectionHeader';

test('without an enabled hero, the rows still start below the bars of an iPhone', async () => {
  windowInsets.update({
    insets: { top: 59, right: 0, bottom: 34, left: 0 },
    frame: { x: 0, y: 0, width: 390, height: 844 },
  });
  const paging = { lastSeen: null, moreDataAvailable: false };
  await renderInApp(
    <SectionHeader
      shortcuts={{ items: [], paging }}
      heroes={[{ heroId: 1, enabled: false }]}
      scrollToBucket={jest.fn()}
    />,
  );
  expect(screen.toJSON()).toHaveStyle({ height: 59 + StyleMetrics.TOP_BAR_HEIGHT });
});
