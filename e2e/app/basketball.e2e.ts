/*
 * Follows a live basketball game in the app: first the clock, tabs and sidebar while the backend
 * advances the game, then the layout on a narrow Arabic screen. Both tests sign in and choose a
 * team before opening the same game. The simulated game moves on when the test calls
 * `playMinutes`, so the expected clock values are exact.
 */
import assert from 'node:assert/strict';
import { beforeEach, test } from 'node:test';
import type { Page } from 'playwright-core';
import { TestIDs } from '@/config/testIDs';
import { backend } from '../support/backend';
import { openApp } from '../support/openApp';
import { checkSidebar, START, waitUntilPlaying } from '../support/playback';
import { chooseTeam, signIn } from '../support/signIn';

beforeEach(() => backend.reset());

const openGame = (app: Page) =>
  app
    .getByRole('button', { name: /^Vardin Kites v Ostmark Towers/ })
    .first()
    .click(START);

test('a fan follows a live game below the video and beside it, then plays a highlight', async journey => {
  await backend.hidePromotion();
  const app = await openApp(journey, { query: '?realm=vlk.pravo' });
  const openTab = (name: string) => app.getByRole('tab', { name, exact: true }).click(START);
  await signIn(app);
  await chooseTeam(app);

  // Started before the game opens, because the response can arrive while the page is still
  // loading.
  const subscribed = app.waitForResponse(/basketball_live_stats_42201/, START);
  await openGame(app);
  await app.getByText('07:45').waitFor(START);
  // The minute played below could be missed if the app had not yet subscribed.
  await Promise.all([waitUntilPlaying(app), subscribed]);
  await openTab('BOX SCORE');
  await app.getByText('Mirela Tov', { exact: true }).waitFor();

  await checkSidebar(app, '07:45');

  await backend.playMinutes(1);
  // One minute after 07:45. The SCORES tab writes the same time without the leading zero, as Q3
  // 6:45.
  await app.getByText('06:45').waitFor();
  await openTab('SCORES');
  await app.getByLabel(/^VAR \d+, OST \d+, Q3 6:45$/).waitFor();
  await openTab('HIGHLIGHTS');
  await app.getByRole('button', { name: /^The first half in three minutes/ }).click();
  await app.getByRole('tab', { name: 'MATCHUP' }).waitFor({ state: 'detached' });
});

test('on a narrow phone, no team code and no quarter is cut off in Arabic', async journey => {
  await backend.hidePromotion();
  const app = await openApp(journey, { query: '?realm=vlk.pravo' });
  await signIn(app);
  await chooseTeam(app);
  await app.setViewportSize({ width: 320, height: 640 });
  // The URL already has a query, so the language can be appended with an ampersand.
  await app.goto(`${app.url()}&language=ar_AE`);
  await openGame(app);

  for (const [tab, texts] of [
    [TestIDs.BASKETBALL_PLAYBYPLAY_TAB, /^(VAR|OST|الربع [1-4])$/],
    [TestIDs.BASKETBALL_SCHEDULE_TAB, /^[A-Z]{3}$/],
  ] as const) {
    await app.getByTestId(tab).click(START);
    await app.getByText(texts).first().waitFor();
    // Text that needs 40 px in a 36 px box is reported by its content. `evaluateAll` does not wait
    // and an empty match would pass, hence the wait for a first text above.
    const cut = app
      .getByText(texts)
      .evaluateAll(elements =>
        elements
          .filter(({ scrollWidth, clientWidth }) => scrollWidth > clientWidth)
          .map(({ textContent }) => textContent),
      );
    assert.deepEqual(await cut, []);
  }
});
