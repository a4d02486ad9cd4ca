/*
 * Presses tab headers and swaps the children to check which content is shown. Selection has to
 * follow the label, not the position, and has to work without a tab bar.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { LabelKey } from '@/services/translations';
import { renderInApp } from '@/testing/renderInApp';
import { TabItem, Tabs } from './Tabs';

const tab = (label: LabelKey) => (
  <TabItem key={label} label={label} testID={label}>
    <Text testID="content">{label}</Text>
  </TabItem>
);
/**
 * Undefined when no tab content is rendered.
 */
const shown = () => screen.queryByTestId('content')?.children[0];
const headers = () => screen.queryAllByRole('tab').map(({ props }) => props.testID);

test('falsy children get no index, and the selected tab stays while others come and go', async () => {
  const changed = jest.fn();
  const { update } = await renderInApp(
    <Tabs onTabChange={changed}>
      {tab('info')}
      {false}
      {tab('events')}
    </Tabs>,
  );
  expect(headers()).toEqual(['info', 'events']);
  fireEvent.press(screen.getByText('INFO'));
  fireEvent.press(screen.getByText('EVENTS'));
  // Pressing INFO reports nothing because that tab is already active. EVENTS has index 1, as
  // `false` is not counted.
  expect(changed.mock.calls).toEqual([[1]]);
  expect(shown()).toBe('events');

  // The extra tab in front moves `events` from index 1 to 2, and it must stay selected.
  update(
    <Tabs>
      {tab('videosTab')}
      {tab('info')}
      {tab('events')}
    </Tabs>,
  );
  expect(shown()).toBe('events');
  // The selected label is gone, so the initial index 0 applies again.
  update(<Tabs>{tab('info')}</Tabs>);
  expect(shown()).toBe('info');
});

test('the selected tab is rendered when the tab bar is hidden', async () => {
  await renderInApp(
    <Tabs hideTabBar defaultTabIndex={1}>
      {tab('info')}
      {tab('events')}
    </Tabs>,
  );
  expect(headers()).toEqual([]);
  expect(shown()).toBe('events');
});
