/*
 * Follows a fan of one realm through a live fight and through the comparison of two fighters. Each
 * test starts from a reset backend and a signed-in app from openPromotion. The time of the fight
 * is moved by calls to the backend, and the app is then expected to show the new clock or result
 * without a reload.
 */
import { beforeEach, type TestContext, test } from 'node:test';
import { backend } from '../support/backend';
import { openApp } from '../support/openApp';
import { START } from '../support/playback';
import { pressBack } from '../support/pressBack';
import { signIn } from '../support/signIn';

beforeEach(() => backend.reset());

async function openPromotion(journey: TestContext) {
  // This precedes openApp, so that the first requests of the app already meet a backend with the
  // promotion hidden.
  await backend.hidePromotion();
  const app = await openApp(journey, { query: '?realm=vlk.kest' });
  await signIn(app);
  return app;
}

test('a fan follows a live fight to its end, and compares the fighters of the main event', async journey => {
  const app = await openPromotion(journey);
  await app.getByRole('tab', { name: /results/i }).click(START);
  await app.getByRole('button', { name: /Kest 62.*LIVE NOW/ }).click(START);
  // The wait starts before the click, so the request cannot slip by unseen. The pattern skips
  // `tt=0` and accepts a value such as `tt=17`, whose first digit is not zero.
  const subscribed = app.waitForRequest(
    request => request.url().includes('mma_live_stats') && /[?&]tt=[1-9]/.test(request.url()),
    START,
  );
  await app.getByRole('button', { name: 'LIVE STATS' }).click();
  await app.getByText('02:55').waitFor();
  await subscribed;
  // One minute takes the clock from 02:55 to 01:55, and nine more run past the end of the fight.
  await backend.playMinutes(1);
  await app.getByText('01:55').waitFor();
  await backend.playMinutes(9);
  await app.getByText('FIGHT FINISHED').waitFor();

  // The fight card has the result too, although it was loaded during the fight.
  await pressBack(app);
  await app.getByRole('button', { name: /TELLER.*WINNER/ }).waitFor();
  await app.getByRole('button', { name: /VENN/ }).click();
  await app.getByText(/^reach$/i).waitFor();
});

test('a bout opens its comparison: as a screen from the schedule, in place below the player', async journey => {
  const app = await openPromotion(journey);
  await app.getByRole('tab', { name: /upcoming/i }).click(START);
  await app.getByRole('button', { name: 'View Details' }).first().click(START);
  // Locators are evaluated at each use, so these two serve both the schedule and the player
  // screen.
  const bout = app.getByRole('button', { name: /TITLE BOUT/ }).first();
  const comparison = app.getByText(/^reach$/i);
  await bout.click();
  await comparison.waitFor();
  await pressBack(app);

  await app.getByRole('tab').nth(2).click();
  await app
    .getByRole('button', { name: /Kest 62/i })
    .first()
    .click();
  await app.getByTestId('FIGHTCARD_TAB').waitFor(START);
  await bout.click();
  await comparison.waitFor();
  // The comparison is open below the player here, and `last` picks the later Back button if both
  // have one.
  await app.getByRole('button', { name: 'Back', exact: true }).last().click();
  await bout.waitFor();
});
