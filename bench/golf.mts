// A leaderboard of 156 golfers below a playing video: `npm run bench golf`.
import { createBackend } from '../backend/server';
import { signIn } from '../e2e/support/signIn';
import { buildWeb } from '../scripts/webBuild.mjs';
import { launchBrowser, openPhone, reportFrames } from './browser';
import { countRenders } from './countRenders';
import { type Probe, reportLiveLoad, reportRenders } from './liveLoad';

/**
 * Every message is about the same golfer and differs only in the score, so an update concerns one
 * row of the leaderboard.
 */
const setLeaderScore: Probe = parScore => ({
  channel: 'vlk.sandbox_prod_golf_live_stats_3041',
  message: {
    statType: 'LEADERBOARD_SCORE',
    leaderboardPlayerScores: [
      { playerRef: { id: '7001' }, tournamentRef: { id: '3041' }, parScore },
    ],
  },
});

await buildWeb({ out: 'dist/web' });
const origin = `http://localhost:${await createBackend().listen()}`;
const browser = await launchBrowser();

const page = await openPhone(browser);
// Has to come before the navigation, so that the hook exists when React loads. With undefined as
// the prop, no component is left out of the count.
await page.addInitScript(countRenders, undefined);
await page.goto(`${origin}/app/?realm=vlk.lintor`);
await signIn(page);
await page
  .getByRole('button', { name: /Classic: round 3.*Live$/ })
  .first()
  .click();
const list = page.getByTestId('golfLeaderboard');
await list.getByText('Thorsen').waitFor();
// Without a video element the comparison is NaN > 0, which is false, so this also waits for the
// element to appear.
await page.waitForFunction(() => Number(document.querySelector('video')?.played.length) > 0);
// The player's start-up is not part of the measurement.
await page.waitForTimeout(3000);

/** About as fast as a flick, until the row with this position is rendered. */
const scrollTo = (position: string, step: number) =>
  list.evaluate(
    async (element, [label, by]) => {
      // The comma ends the position, so that "1" doesn't match the row of "10". The loop has no
      // other way out, so the step has to lead towards the row.
      while (!element.querySelector(`[aria-label^="Pos ${label},"]`)) {
        element.scrollTop += by;
        await new Promise(requestAnimationFrame);
      }
    },
    [position, step] as const,
  );

await reportFrames(page, 'Leaderboard of 156 golfers, paging to the end', () => scrollTo('WD', 40));
await reportFrames(page, 'Leaderboard of 156 golfers, scrolling back', () => scrollTo('1', -40));
// Scrolling back stops as soon as the first row is rendered, which can be before the very top. The
// live measurements start from exactly 0.
await list.evaluate(element => element.scroll({ top: 0 }));

await reportLiveLoad(page, origin, setLeaderScore, 'Leaderboard');
await reportRenders(page, origin, setLeaderScore, "one golfer's score changes");

await browser.close();
process.exit();
