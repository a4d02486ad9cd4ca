import { back } from '@/platform/back/index.scripted';
import { goBack } from './goBack';
import { navigation } from './index.scripted';
import { mergeOptions } from './mergeOptions';

const Screen = () => null;
const page = (id: string) => ({ component: { name: 'page', id } });

beforeEach(() => {
  navigation.reset();
  navigation.registerComponent(
    'page',
    () => Screen,
    () => Screen,
  );
});

test('a script sees what is on screen, and hears of it as the app does', async () => {
  const appeared: string[] = [];
  const subscription = navigation.onComponentDidAppear(event => appeared.push(event.componentId));
  const launched = jest.fn();
  navigation.onAppLaunched(launched);
  navigation.launch();
  expect(launched).toHaveBeenCalledTimes(1);

  const stop = back.onBack(goBack);
  await navigation.setRoot({ stack: { children: [page('first')] } });
  await navigation.push('first', page('second'));
  expect(navigation.top()?.id).toBe('second');
  expect(back.press()).toBe(true);
  expect(navigation.top()?.id).toBe('first');
  expect(back.press()).toBe(false);
  await Promise.resolve();
  expect(appeared).toEqual(['first', 'second', 'first']);
  stop();
  subscription.remove();
});

test.each([
  [
    'keeps the members it does not name',
    { height: 1 },
    { visible: false },
    { height: 1, visible: false },
  ],
  ['passes over what is undefined', { height: 1 }, { height: undefined }, { height: 1 }],
  [
    'takes a component whole',
    { title: { component: { name: 'logo', id: 'a' } } },
    { title: { component: { name: 'tabs' } } },
    { title: { component: { name: 'tabs' } } },
  ],
])('laying options over each other %s', (_, below, above, expected) => {
  expect(mergeOptions({ topBar: below }, { topBar: above })).toEqual({ topBar: expected });
});
