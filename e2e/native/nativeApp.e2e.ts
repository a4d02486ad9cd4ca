import assert from 'node:assert/strict';
import { test } from 'node:test';
import { Screens } from '@/config/screens';
import { backend } from '../support/backend';
import { everyVendor, getExpectedVendors, vendorPackages } from './everyVendor';
import { launchApp } from './launchApp';
import { pressEverything } from './pressEverything';
import { createProject } from './project';

/** The two realms that reach the most of the app, with the screens of their tabs and of their own menu entries. */
const REALMS = {
  'vlk.kestsul': [
    Screens.EVENTS,
    Screens.LIVE_STAT_EVENTS,
    Screens.HOME,
    Screens.NEWS,
    Screens.ATHLETES,
  ],
  'vlk.sandbox': [
    Screens.HOME,
    Screens.BROWSE,
    Screens.SCHEDULE,
    Screens.SEARCH,
    Screens.WATCHLIST_COLLECTION,
  ],
};
/** The screens of the shared menu entries, the player, and a screen that takes many steps. */
const OTHER_SCREENS = [
  Screens.FAVOURITES,
  Screens.HISTORY,
  Screens.DOWNLOADS,
  Screens.ACCOUNT,
  Screens.PREFERENCES,
  Screens.EMBEDDED_WEB_PAGE,
  Screens.NEW_LOGIN,
  Screens.VIDEO_OVERLAY,
  Screens.DELETE_ACCOUNT,
];

for (const platform of ['android', 'ios'] as const) {
  test(`the ${platform} bundle has its vendors, and no control fails`, async context => {
    const project = await createProject(context, everyVendor);
    const modules = await project.bundle(platform);
    const bundled = vendorPackages.filter(name => modules.some(path => path.includes(`/${name}/`)));
    assert.deepEqual(bundled, getExpectedVendors(platform));
    const logos = modules.filter(path => path.endsWith('/largeLogo.png'));
    assert.match(logos.join(), /^[^,]*vlk\.kestsul\/largeLogo\.png$/);

    const bundle = await project.read(`${platform}.js`);
    for (const [realm, tabs] of Object.entries(REALMS)) {
      await context.test(realm, async () => {
        await backend.reset();
        // The realm is a constant in the bundle, so a second one needs no second bundle.
        const app = await launchApp(
          platform,
          bundle.replace(/(VELK_REALM: .*")vlk\.\w+/, `$1${realm}`),
        );
        const screens = await pressEverything(app);
        assert.deepEqual(
          [...tabs, ...OTHER_SCREENS].filter(screen => !screens.has(screen)),
          [],
        );
      });
    }
  });
}
