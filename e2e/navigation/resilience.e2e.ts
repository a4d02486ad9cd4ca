/*
 * Puts the app's navigation through double taps, overlapping transitions and crashing screens, and
 * checks that it stays usable. Each test opens its own harness, starts transitions by pressing
 * controls or by calling `harness.navigation` inside the page, and then goes on using the app.
 * Many checks are plain presses and waits, which time out if the wrong screen is on top.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { mainRoot, openHarness, page, takeEvents } from './harness';

test('a double tap opens one screen', async journey => {
  const app = await openHarness(journey);
  await app.getByRole('button', { name: 'Open' }).dblclick();
  await app.getByTestId('home+').waitFor();
  // One press has to be enough: a second copy of the screen would still cover the home screen and
  // block the next click. A tap that fell through would have raised the count above 0.
  await app.getByTestId('BACK').click();
  await app.getByTestId('home').getByText('Taps: 0').click();
});

test('a double tap that closes an overlay does not press what lies behind', async journey => {
  const app = await openHarness(journey);
  await app.getByRole('tab', { name: 'BROWSE' }).click();
  await app.evaluate(() =>
    harness.navigation.showOverlay({ component: { name: 'sheet', id: 'sheet' } }),
  );
  // A stopped clock keeps the second tap in time on a busy machine.
  await app.clock.install();
  // `pauseAt` can only move the clock forward, so the target lies a minute ahead.
  await app.clock.pauseAt(Date.now() + 60_000);
  // The button covers the first tab.
  await app.getByRole('button', { name: 'Close' }).dblclick();
  await app.getByRole('tab', { name: 'BROWSE', selected: true }).waitFor();
  await app.clock.resume();
  await app.getByRole('tab', { name: 'HOME' }).click();
  await app.getByRole('tab', { name: 'HOME', selected: true }).waitFor();
});

test('a new root in the middle of a push ends the push and is ready for use', async journey => {
  const app = await openHarness(journey);
  await app.evaluate(
    async ([layout, root]) => {
      // The push is not awaited yet. One frame lets it start, so that `setRoot` comes while it is
      // under way.
      const pushed = harness.navigation.push('home', layout);
      await new Promise(requestAnimationFrame);
      // Waiting for both also shows that the interrupted push settles, as a promise left pending
      // would hold the test here.
      await Promise.all([pushed, harness.navigation.setRoot(root)]);
    },
    [page('lost'), mainRoot()] as const,
  );
  assert.equal(await app.getByTestId('lost').count(), 0);
  await app.getByRole('button', { name: 'Open' }).click();
  await app.getByTestId('home+').waitFor();
});

test('a covered screen keeps its state and scroll position', async journey => {
  const app = await openHarness(journey);
  await app.getByText('Taps: 0').click();
  await app.getByTestId('home').evaluate(list => {
    list.scrollTop = 400;
  });
  await app.evaluate(layout => harness.navigation.push('home', layout), page('next'));
  await app.getByTestId('BACK').click();
  // Being attached is enough, since only the kept count matters: a screen mounted anew would start
  // at 0 again.
  await app.getByText('Taps: 1').waitFor({ state: 'attached' });
  assert.equal(await app.getByTestId('home').evaluate(list => list.scrollTop), 400);
});

test('a crashed screen is reported and can be closed, and the others keep working', async journey => {
  const app = await openHarness(journey, { expectedErrors: /This screen is broken/ });
  await app.route(/\/api\/1\/envelope/, route => route.fulfill({ body: '{}' }));
  // The waits start before the crashes, because `waitForRequest` misses requests that were sent
  // earlier.
  const reports = ['This screen is broken', 'Its options are broken'].map(message =>
    app.waitForRequest(request => request.postData()?.includes(message) ?? false),
  );
  await app.evaluate(async () => {
    const { navigation } = harness;
    await navigation.showOverlay({ component: { name: 'broken', id: 'broken overlay' } });
    await navigation.push('home', { component: { name: 'broken', id: 'broken page' } });
  });
  await Promise.all(reports);
  await app.getByText('Sorry, something went wrong').waitFor();
  await app.getByRole('button', { name: 'Back' }).last().click();
  await app.getByText('Taps: 0').click();
  await app.getByText('Taps: 1').waitFor();
  // The test itself never dismisses the overlay, so this event shows that the app did so after the
  // crash.
  assert.ok((await takeEvents(app)).includes('done dismissOverlay'));
});

test('a crashed screen that can be left can also be retried', async journey => {
  const app = await openHarness(journey, { expectedErrors: /This screen is broken/ });
  await app.route(/\/api\/1\/envelope/, route => route.fulfill({ body: '{}' }));
  await app.evaluate(() =>
    harness.navigation.push('home', { component: { name: 'broken', id: 'broken' } }),
  );
  await app.getByText('Sorry, something went wrong').waitFor();
  await app.evaluate(() => harness.navigation.updateProps('broken', { isFixed: true }));
  await app.getByRole('button', { name: 'Retry' }).click();
  await app.getByText('Fixed').waitFor();
});
