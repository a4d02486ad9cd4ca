// The game centre under live load, with the video playing: `npm run bench basketball`.
import { createBackend } from '../backend/server';
import { chooseTeam, signIn } from '../e2e/support/signIn';
import { buildWeb } from '../scripts/webBuild.mjs';
import { launchBrowser, openPhone, reportFrames } from './browser';
import { countRenders } from './countRenders';
import { control, type Probe, reportLiveLoad, reportRenders } from './liveLoad';

/**
 * The three probes below publish here, each with another statType and only the fields that it
 * changes.
 */
const channel = 'vlk.sandbox_prod_basketball_live_stats_42201';

/** Higher than those of the simulated plays, because the list shows the highest number first. */
let actionNumber = 10_000;

/**
 * Each call takes a new number, 10001 first, so it adds a play and does not replace one. The
 * marker becomes the visible description.
 */
const addPlay: Probe = marker => ({
  channel,
  message: {
    version: 1,
    statType: 'PLAY_BY_PLAY',
    playByPlay: { actionNumber: ++actionNumber, period: 4, teamId: 610, description: `${marker}` },
  },
});

const setPoints: Probe = points => ({
  channel,
  message: {
    version: 1,
    statType: 'BOX_SCORE',
    boxScore: { homeTeam: { players: [{ playerId: 5000, statistics: { points } }] } },
  },
});

const setAssists: Probe = assists => ({
  channel,
  message: { version: 1, statType: 'MATCH_UP', matchUp: { homeTeam: { statistics: { assists } } } },
});

// The build must finish before the backend is created, because the backend registers the /app
// routes only if the build's folder exists.
await buildWeb({ out: 'dist/web' });
const origin = `http://localhost:${await createBackend().listen()}`;
const browser = await launchBrowser();
// The whole game has some 600 plays.
await control(origin, 'simulator', { skipMinutes: 20 });

const page = await openPhone(browser);
// Init scripts apply to later navigations only, so this has to precede goto.
await page.addInitScript(countRenders, undefined);
await page.goto(`${origin}/app/?realm=vlk.pravo`);
await signIn(page);
await chooseTeam(page);
await page
  .getByRole('button', { name: /^Vardin Kites.*Live$/ })
  .first()
  .click();
// Waits until the video has really played, so that the measurements include its load.
await page.waitForFunction(() => Number(document.querySelector('video')?.played.length) > 0);

async function openTab(name: string, text: string) {
  await page.getByRole('tab', { name }).click();
  await page.getByText(text).last().waitFor();
  // Wheel events go to the element under the pointer, so it is moved onto the tab's content.
  await page.mouse.move(250, 750);
}

async function scroll(x: number, y: number, steps: number) {
  for (let step = 0; step < steps; step++) {
    await page.mouse.wheel(x, y);
    // About one frame at 60 Hz, which spreads the wheel events like a continuous scroll.
    await page.waitForTimeout(16);
  }
}

await openTab('MATCHUP', 'ASSISTS');
await reportRenders(page, origin, setAssists, 'one team total changes');

await openTab('BOX SCORE', 'OREB');
// Goes 40 × 20 = 800 px down and 40 × 30 = 1200 px right, then back by the same amounts, so the
// probes that follow start at the initial position.
await reportFrames(page, 'Box score, scrolling both ways', async () => {
  for (const [x, y] of [
    [0, 20],
    [30, 0],
    [0, -20],
    [-30, 0],
  ] as const)
    await scroll(x, y, 40);
});
await reportRenders(page, origin, setPoints, "one player's points change");
await reportLiveLoad(page, origin, setPoints, 'Box score');

await openTab('PLAY BY PLAY', 'Makes');
// Scrolls 10 × 120 = 1200 px between checks, until the score 0 - 0 from the start of the game is
// in the document.
await reportFrames(page, 'Play-by-play, scrolling through 600 plays', async () => {
  do await scroll(0, 120, 10);
  while ((await page.getByText('0 - 0', { exact: true }).count()) === 0);
});
// Returns to the top, where added plays appear because their numbers are the highest.
await page.mouse.wheel(0, -1_000_000);
await reportLiveLoad(page, origin, addPlay, 'Play-by-play');
await reportRenders(page, origin, addPlay, 'a play is added');

await browser.close();
// The backend still listens in this process and would keep it alive.
process.exit();
