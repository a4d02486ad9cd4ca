/*
 * Exercises the navigation commands, the events they cause and the ways back. Commands run inside
 * the browser through the harness global, while the assertions run in Node on the page or on the
 * drained log. Since takeEvents empties the log, a test calls it once before the step of interest
 * to drop the lines of the setup, and again afterwards to get just the new ones.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { pressBack } from '../support/pressBack';
import { mainRoot, openHarness, page, takeEvents } from './harness';

test('every command emits its completion, even when it fails', async journey => {
  const app = await openHarness(journey);
  // Starting the harness issues commands too, and their completions would spoil the count below.
  await takeEvents(app);
  const outcomes = await app.evaluate(async layout => {
    const { navigation } = harness;
    // The commands start together without waiting for each other. The first push takes the id
    // "next", so the second is refused as a duplicate. "browse" exists, but it is the only page of
    // its stack and cannot be popped, and "home" is no modal. Dismissing all modals succeeds even
    // when there are none. That makes one success, nine refusals and one success.
    const results = await Promise.allSettled([
      navigation.push('home', layout),
      navigation.push('home', layout),
      navigation.push('home', { component: { name: 'unknown' } }),
      navigation.pop('gone'),
      navigation.pop('browse'),
      navigation.popTo('gone'),
      navigation.popToRoot('gone'),
      navigation.setStackRoot('gone', layout),
      navigation.dismissModal('home'),
      navigation.dismissOverlay('gone'),
      navigation.dismissAllModals(),
    ]);
    return results.map(({ status }) => status);
  }, page('next'));
  assert.deepEqual(outcomes, ['fulfilled', ...Array(9).fill('rejected'), 'fulfilled']);
  const done = (await takeEvents(app)).filter(line => line.startsWith('done'));
  assert.equal(done.length, outcomes.length);
});

test('props are passed as values, cannot override componentId and stay out of the URL', async journey => {
  const app = await openHarness(journey);
  const url = app.url();
  // The layout is built inside the browser because a function such as greet cannot be passed there
  // as an argument.
  await app.evaluate(() =>
    harness.navigation.push('home', {
      component: {
        name: 'page',
        id: 'film',
        passProps: { componentId: 'home', greet: () => 'Called in place', secret: 'token' },
      },
    }),
  );
  // Finding the page under "film" proves that its real id won over the componentId in passProps.
  await app.getByTestId('film').getByText('Called in place').waitFor();
  // Page prints only the props it does not use itself, so componentId and greet are absent here.
  await app.getByTestId('film').getByText('{"secret":"token"}').waitFor();
  assert.equal(app.url(), url);
});

test('updates made before a tab opens show in its first render', async journey => {
  const app = await openHarness(journey);
  await app.evaluate(
    ([deeper]) => {
      const { navigation } = harness;
      // Updates for an id that does not exist are ignored. If they threw, the commands after them
      // would not run.
      navigation.updateProps('gone', { query: 'x' });
      navigation.mergeOptions('gone', { topBar: { visible: false } });
      navigation.updateProps('search', { query: 'goals' });
      void navigation.push('browse', deeper);
    },
    [page('deeper')] as const,
  );
  // A tab's page is not rendered before the tab is opened, so the new props have to be kept until
  // then.
  assert.equal(await app.getByTestId('search').count(), 0);
  await app.getByRole('tab', { name: 'SEARCH' }).click();
  await app.getByText('{"query":"goals"}').waitFor();
  await app.getByRole('tab', { name: 'BROWSE' }).click();
  // The push went to a tab that was not showing. Opening it shows the pushed page at once, with
  // "browse" still underneath.
  await app.getByTestId('deeper').waitFor();
  await app.getByTestId('BACK').click();
  await app.getByTestId('browse').waitFor();
});

test('appear events fire for opened and for uncovered components', async journey => {
  const app = await openHarness(journey);
  // "appear " has seven characters, so "appear home/title" becomes "home/title".
  const appeared = async () =>
    (await takeEvents(app)).filter(line => line.startsWith('appear ')).map(line => line.slice(7));
  // Reading the events also clears them, so each call compares only what its own command caused.
  // With nothing expected, the wait ends at once.
  const expectAppearances = async (command: () => unknown, expected: string[]) => {
    await app.evaluate(command);
    await app.waitForFunction(count => harness.log.length >= count, expected.length);
    assert.deepEqual(await appeared(), expected);
  };
  // Components in the top bar have ids made of the page's id and their slot or button id. On
  // launch they appear before their page.
  assert.deepEqual(await appeared(), ['home/title', 'home/live', 'home']);
  await expectAppearances(
    () => harness.navigation.push('home', { component: { name: 'page', id: 'a' } }),
    ['a'],
  );
  await expectAppearances(
    () => harness.navigation.showModal({ component: { name: 'page', id: 'modal' } }),
    ['modal'],
  );
  await expectAppearances(() => harness.navigation.dismissModal('modal'), ['a']);
  await expectAppearances(
    () => harness.navigation.showOverlay({ component: { name: 'sheet', id: 'sheet' } }),
    ['sheet'],
  );
  // An overlay does not make the page below disappear, so closing it lets nothing appear again.
  // Closing the modal above did.
  await expectAppearances(() => harness.navigation.dismissOverlay('sheet'), []);
  await expectAppearances(() => harness.navigation.pop('a'), ['home', 'home/title', 'home/live']);
  await app.getByRole('tab', { name: 'BROWSE' }).click();
  await app.getByRole('tab', { name: 'BROWSE' }).click();
  await app.getByRole('tab', { name: 'HOME' }).click();
  const events = await takeEvents(app);
  // The pattern keeps tab lines and plain ids. "appear home/title" drops out because a slash is
  // not a word character. The second press on BROWSE gives "tab 1>1" and no appearance.
  assert.deepEqual(
    events.filter(line => /^tab|^appear \w+$/.test(line)),
    ['tab 0>1', 'appear browse', 'tab 1>1', 'tab 1>0', 'appear home'],
  );
  await app.getByRole('button', { name: 'Menu' }).click();
  assert.deepEqual(await takeEvents(app), ['home button menu']);
  await expectAppearances(
    () => harness.navigation.mergeOptions('SideMenu', { sideMenu: { visible: true } }),
    ['SideMenu'],
  );
});

test('overlays outlive a new root, modals do not, and touches pass beside a toast', async journey => {
  const app = await openHarness(journey);
  await app.evaluate(async root => {
    const { navigation } = harness;
    await navigation.showModal({ component: { name: 'page', id: 'modal' } });
    await navigation.showOverlay({
      component: {
        name: 'toast',
        id: 'toast',
        passProps: { message: 'Saved' },
        options: { overlay: { interceptTouchOutside: false } },
      },
    });
    // The new root closes the modal but leaves the toast. Its page is a new instance, so its
    // counter starts at 0.
    await navigation.setRoot(root);
  }, mainRoot());
  await app.getByText('Saved').waitFor();
  assert.equal(await app.getByTestId('modal').count(), 0);
  await app.getByText('Taps: 0').click();
  await app.getByText('Taps: 1').waitFor();

  await app.evaluate(() =>
    harness.navigation.showOverlay({ component: { name: 'sheet', id: 'sheet' } }),
  );
  // Without interceptTouchOutside set to false, the sheet catches every touch. Playwright keeps
  // waiting for the button to be reachable, so the click fails after 300 milliseconds.
  await assert.rejects(app.getByText('Taps: 1').click({ timeout: 300 }));
  await app.getByRole('button', { name: 'Close' }).click();
  await app.getByText('Taps: 1').click();
  await app.getByText('Taps: 2').waitFor();
});

test('a push from outside any stack goes onto the active stack', async journey => {
  const app = await openHarness(journey);
  // No component has this id. The layout therefore goes to the stack in front: first that of the
  // selected tab, later that of the modal.
  const pushFromOutside = (id: string) =>
    app.evaluate(layout => harness.navigation.push('VIDEO_OVERLAY', layout), page(id));
  await app.getByRole('tab', { name: 'BROWSE' }).click();
  await pushFromOutside('in tab');
  await app.evaluate(() =>
    harness.navigation.showModal({ component: { name: 'page', id: 'modal' } }),
  );
  await pushFromOutside('in modal');
  await app.getByTestId('in modal').waitFor();
  // The page pushed onto the modal goes with it, while the one in the tab was merely covered.
  await app.evaluate(() => harness.navigation.dismissAllModals());
  await app.getByTestId('in tab').waitFor();
  assert.equal(await app.getByTestId('in modal').count(), 0);
});

test('the back button calls the newest handler first', async journey => {
  const app = await openHarness(journey);
  await app.evaluate(async () => {
    const { navigation, back, log } = harness;
    navigation.mergeOptions('BottomTabs', { bottomTabs: { currentTabIndex: 1 } });
    await navigation.push('browse', { component: { name: 'page', id: 'deeper' } });
    await navigation.showModal({ component: { name: 'page', id: 'modal' } });
    // Pushing returns the new length of the log, which is above 0, so both handlers report the
    // press as handled and no screen closes.
    back.onBack(() => log.push('older') > 0);
    // Removes itself on its first call, so the second press reaches the older handler.
    const stop = back.onBack(() => {
      stop();
      return log.push('newer') > 0;
    });
  });
  await takeEvents(app);
  await pressBack(app);
  await pressBack(app);
  assert.deepEqual(await takeEvents(app), ['newer', 'older']);
});

test('without a handler, back closes one layer per press and finally leaves the app', async journey => {
  const app = await openHarness(journey);
  await app.evaluate(async () => {
    const { navigation } = harness;
    navigation.mergeOptions('BottomTabs', { bottomTabs: { currentTabIndex: 1 } });
    await navigation.push('browse', { component: { name: 'page', id: 'deeper' } });
    navigation.mergeOptions('SideMenu', { sideMenu: { visible: true } });
    await navigation.showModal({ component: { name: 'page', id: 'modal' } });
    await navigation.push('modal', { component: { name: 'page', id: 'second' } });
  });
  // Each entry is what shows after one press. The first press pops "second" and the next closes
  // the modal, then the menu closes, "deeper" is popped, and "browse" gives way to the first tab.
  for (const seen of ['modal', 'SideMenu', 'deeper', 'browse', 'home']) {
    await takeEvents(app);
    await pressBack(app);
    const place = seen === 'SideMenu' ? app.getByText('ACCOUNT') : app.getByTestId(seen);
    await place.waitFor();
  }
  // Starts waiting before going back, so the change of address cannot be missed.
  const left = app.waitForURL('about:blank');
  await app.goBack();
  await left;
});

test('Escape blurs an input first, then goes back, and never leaves the app', async journey => {
  const app = await openHarness(journey);
  await app.evaluate(layout => harness.navigation.push('home', layout), page('deeper'));
  const deeper = app.getByTestId('deeper');
  await deeper.evaluate(list => {
    list.append(document.createElement('input'));
  });
  await deeper.locator('input').focus();
  await app.keyboard.press('Escape');
  // The first Escape was used up by the input, so the page is still there.
  assert.ok(await deeper.isVisible());
  await app.keyboard.press('Escape');
  await deeper.waitFor({ state: 'detached' });
  await app.keyboard.press('Escape');
  // On the first page Escape does nothing, and a working tap shows that the app is still running.
  await app.getByText('Taps: 0').click();
  await app.getByText('Taps: 1').waitFor();
});

test('a modal covers an earlier overlay, which keeps its state', async journey => {
  const app = await openHarness(journey);
  await app.evaluate(layout => harness.navigation.showOverlay(layout), page('player'));
  await app.getByTestId('player').getByText('Taps: 0').click();
  await app.evaluate(layout => harness.navigation.showModal(layout), page('modal'));
  await app.getByTestId('modal').getByText('Taps: 0').click();
  await pressBack(app);
  await app.getByTestId('modal').waitFor({ state: 'detached' });
  // The counter of the overlay still stands at 1, so the modal only covered it and did not mount
  // it anew.
  await app.getByTestId('player').getByText('Taps: 1').click();
});
