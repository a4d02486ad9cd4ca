/*
 * Exercises commands, events and Back handling on the scripted double, and the merging of options
 * on its own. No view is mounted here, so commands settle without waiting for a transition. All
 * tests share the module's single tree, which is why it is emptied before each of them.
 */
import { back } from '@/platform/back/index.scripted';
import { goBack } from './goBack';
import { navigation } from './index.scripted';
import { mergeOptions } from './mergeOptions';

const Screen = () => null;
const page = (id: string) => ({ component: { name: 'page', id } });

beforeEach(() => {
  navigation.reset();
  navigation.registerComponent('page', Screen);
});

test('the scripted double exposes the top screen and emits the same events', async () => {
  const appeared: string[] = [];
  const subscription = navigation.onComponentDidAppear(event => appeared.push(event.componentId));
  const launched = jest.fn();
  navigation.onAppLaunched(launched);
  navigation.launch();
  expect(launched).toHaveBeenCalledTimes(1);

  // The first press pops 'second'. The second finds a lone screen in no modal, with the default
  // tab selected, so `goBack` declines it.
  const stop = back.onBack(goBack);
  await navigation.setRoot({ stack: { children: [page('first')] } });
  await navigation.push('first', page('second'));
  expect(navigation.top()?.id).toBe('second');
  expect(back.press()).toBe(true);
  expect(navigation.top()?.id).toBe('first');
  expect(back.press()).toBe(false);
  // `goBack` does not await its pop. The tree has already changed, but its subscribers are told in
  // a microtask, which must run before the appearances are compared.
  await Promise.resolve();
  expect(appeared).toEqual(['first', 'second', 'first']);
  stop();
  subscription.remove();
});

test('Back leads from another tab to the default one, and leaves the app there', async () => {
  const children = ['first', 'second', 'third'].map(id => ({ stack: { children: [page(id)] } }));
  const bottomTabs = { id: 'tabs', children, defaultTabIndex: 1 };
  await navigation.setRoot({ bottomTabs });
  // The array is evaluated from left to right, so the top screen is read before `goBack` can
  // switch tabs.
  expect([navigation.top()?.id, goBack()]).toEqual(['second', false]);
  // A new root can show another tab than the default one.
  await navigation.setRoot({ bottomTabs: { ...bottomTabs, currentTabIndex: 0 } });
  // Tab 0 is selected and the default is 1, so Back switches tabs and returns true; the next press
  // finds tab 1 selected and returns false.
  expect([navigation.top()?.id, goBack()]).toEqual(['first', true]);
  expect([navigation.top()?.id, goBack()]).toEqual(['second', false]);
});

test.each([
  ['keeps other fields', { testID: 'a' }, { visible: false }, { testID: 'a', visible: false }],
  ['skips undefined values', { testID: 'a' }, { testID: undefined }, { testID: 'a' }],
  [
    'replaces a component',
    { title: { component: { name: 'logo', passProps: { size: 1 } } } },
    { title: { component: { name: 'tabs' } } },
    { title: { component: { name: 'tabs' } } },
  ],
])('mergeOptions %s', (_, below, above, expected) => {
  expect(mergeOptions({ topBar: below }, { topBar: above })).toEqual({ topBar: expected });
});
