// The match centre under live load, with the video playing: `npm run bench matchCentre`.
import { createBackend } from '../backend/server';
import { pressControl } from '../e2e/support/playback';
import { signIn } from '../e2e/support/signIn';
import { buildWeb } from '../scripts/webBuild.mjs';
import { launchBrowser, openPhone } from './browser';
import { countRenders } from './countRenders';
import { type Probe, reportLiveLoad, reportRenders } from './liveLoad';

/**
 * The marker becomes the home team's foul count, so it appears as a number among the statistics,
 * where the paint recorder and the text search look for it.
 */
const setHomeFouls: Probe = value => ({
  channel: 'vlk.sandbox_prod_live_stats',
  message: {
    statType: 'TEAM',
    externalSources: [{ id: 'g1801' }],
    homeTeamStats: { matchTeamData: [{ type: 'FOULS', value }] },
  },
});

await buildWeb({ out: 'dist/web' });
const origin = `http://localhost:${await createBackend().listen()}`;
const browser = await launchBrowser();

const page = await openPhone(browser);
// Must come before the navigation, since an init script runs when a document loads. reportRenders
// reads the counter.
await page.addInitScript(countRenders, undefined);
await page.goto(`${origin}/app/?realm=vlk.tarn`);
await signIn(page);
await page
  .getByRole('button', { name: /Kelder.*, Live$/ })
  .first()
  .click();
await page.getByText('Possession').waitFor();
// Without a video element the value is NaN, which is not above 0, so the wait goes on until
// something has played.
await page.waitForFunction(() => Number(document.querySelector('video')?.played.length) > 0);

await reportLiveLoad(page, origin, setHomeFouls, 'Match centre');
// Runs after the load test, which has set the simulator to 0 messages a second, so that those do
// not add to the counts.
await reportRenders(page, origin, setHomeFouls, 'one of 18 statistics changes');

await pressControl(page, 'Enter full screen');
await page.setViewportSize({ width: 844, height: 390 });
await pressControl(page, 'Stats');
await page.getByTestId('footballPanel').getByText('Possession').waitFor();
await reportLiveLoad(page, origin, setHomeFouls, 'Football panel');

await browser.close();
process.exit();
