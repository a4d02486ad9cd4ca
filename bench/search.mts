// Typing in the search field while results are shown: `npm run bench search`.
import { createBackend } from '../backend/server';
import { buildWeb } from '../scripts/webBuild.mjs';
import { launchBrowser, openPhone, reportKeystrokes } from './browser';

await buildWeb({ out: 'dist/web' });
const origin = `http://localhost:${await createBackend().listen()}`;
const browser = await launchBrowser();

const page = await openPhone(browser);
await page.goto(`${origin}/app/`);
await page.getByRole('tab', { name: 'SEARCH' }).click();
await page.getByTestId('SEARCH_BAR_FIELD').fill('the');
await page.getByRole('heading', { name: 'SUGGESTED RESULTS' }).waitFor();
// Lets the cards' images and the prefetched chunks finish loading.
await page.waitForTimeout(2000);

await reportKeystrokes(page, 'Search', 'SEARCH_BAR_FIELD');
await browser.close();
process.exit();
