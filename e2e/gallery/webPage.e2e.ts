/*
 * Opens a web page inside the app and checks that it is kept apart from the app's storage, and
 * that its navigation is reflected in the app's URL display and Back button. The visited pages are
 * answered by a route, so no server has to know them.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { getBackendUrl } from '../support/backendUrl';
import { openPage } from '../support/openPage';
import { serveFolder } from '../support/serveFolder';

const folder = process.env.GALLERY_FOLDER ?? 'dist/e2e/gallery';

test('an in-app web page cannot read app storage, reports its URL and goes back', async journey => {
  const galleryUrl = await serveFolder(folder, await getBackendUrl());
  const app = await openPage(journey, `${galleryUrl}?page=buttons`);
  // Stored under the gallery's own origin, where it outlasts the `goto` below.
  await app.evaluate(() => localStorage.setItem('secret', 'of the app'));
  await app.route(
    ({ pathname }) => pathname.startsWith('/visited/'),
    route =>
      route.fulfill({
        contentType: 'text/html',
        body: `<a href="/visited/second">On</a><p></p><script>
        document.querySelector('p').textContent = 'secret: ' + localStorage.getItem('secret')
      </script>`,
      }),
  );
  await app.goto(`${galleryUrl}?page=webPage&link=/visited/first`);

  const visited = app.frameLocator('iframe');
  // The text also proves that the page's script has run: without it the paragraph would stay
  // empty.
  await visited.getByText('secret: null').waitFor();
  assert.equal(await app.getByRole('progressbar').count(), 0);
  assert.equal(await app.getByRole('link', { name: 'Visit Page' }).count(), 0);
  await visited.getByRole('link').click();
  await app.getByText('/visited/second').waitFor();
  await app.getByRole('button', { name: 'Back' }).click();
  await app.getByText('/visited/first').waitFor();
  // Back on the first page, there is nothing left to return to.
  assert.equal(await app.getByRole('button', { name: 'Back' }).count(), 0);
});
