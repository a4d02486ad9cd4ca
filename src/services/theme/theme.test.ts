import { images } from '@/assets/images';
import { builtInRealmDocument, type RealmDocument } from '@/config/realm';
import { eventManager } from '@/platform/events';
import { files } from '@/platform/files/index.scripted';
import { backend } from '@/testing/backend';
import { setupApp } from '@/testing/setupApp';
import { getFileName, processAssets } from './assets';
import { ThemeSetupEvent } from './ThemeSetupEvent';
import { ThemeSetupManager } from './ThemeSetupManager';

const origin = new URL(builtInRealmDocument.settings.LOGO ?? '').origin;
const picture = (name: string) => `${origin}/assets/images/vlk.ostrel/${name}.png`;
const font = `${origin}/assets/fonts/Barlow-Regular`;

const events: unknown[][] = [];
for (const event of Object.values(ThemeSetupEvent)) {
  eventManager.addListener(event, payload => events.push(payload ? [event, payload] : [event]));
}
const progress = (...steps: number[]) => steps.map(step => ['progress', { progress: step }]);

const settings = { LOGO: picture('logo'), CARD_THUMBNAIL: picture('card-thumbnail') };
const fonts = { SECONDARY_FONT_URL: font, TERTIARY_FONT_URL: font };

async function dressedIn(theme: RealmDocument['settings']) {
  await backend.reset();
  return dressedAgainIn(theme);
}
async function dressedAgainIn(theme: RealmDocument['settings'], own = { ...images }) {
  const body = { ...builtInRealmDocument, settings: theme, realmLanguages: [] };
  await backend.override('GET', '/realm-settings/realm/vlk.ostrel', { body });
  events.length = 0;
  await ThemeSetupManager.setup(own, 'reds');
  return own;
}

/** Without the marks that tell alike names apart. */
const held = () => [...files.entries.keys()].map(name => name.replace(/^\w+-/, '')).sort();
const address = (url: string) => `file:///velk/${getFileName(url)}`;
const ledger = () => JSON.parse(files.entries.get('themeSetup.json') ?? '');
beforeEach(async () => {
  files.entries.clear();
  files.downloads.length = 0;
  ThemeSetupManager.clearErrorState();
  await setupApp();
});

test('the first run fetches each file once and dresses the app; the next one fetches nothing', async () => {
  const dressed = await dressedIn({ ...settings, ...fonts });
  expect(events).toEqual([['begin'], ...progress(25, 50, 75, 100), ['success']]);
  expect(ledger()).toEqual({ partitionKey: 'reds', assets: { ...settings, ...fonts } });
  expect(dressed).toEqual({
    ...images,
    logo: address(settings.LOGO),
    largeLogo: address(settings.LOGO),
    videoPlaceholder: address(settings.CARD_THUMBNAIL),
  });
  const fetched = [settings.LOGO, settings.CARD_THUMBNAIL, `${font}.ttf`];
  expect(files.downloads).toEqual(fetched);

  expect(await dressedAgainIn({ ...settings, ...fonts })).toEqual(dressed);
  expect(events).toEqual([['begin'], ['success']]);
  expect(files.downloads).toEqual(fetched);

  const restored = { ...images };
  expect(await ThemeSetupManager.restore(restored)).toBe(true);
  expect(restored).toEqual(dressed);
});

test("a picture that the theme has no more gives way to the app's own", async () => {
  const dressed = await dressedIn(settings);
  await backend.reset();
  const { LOGO } = settings;
  expect(await dressedAgainIn({ LOGO }, dressed)).toEqual({
    ...images,
    logo: address(LOGO),
    largeLogo: address(LOGO),
  });
});

test('files that have one name at two addresses stay apart', async () => {
  const LARGE_LOGO = picture('logo').replace('vlk.ostrel', 'vlk.tarn');
  const { logo, largeLogo } = await dressedIn({ ...settings, LARGE_LOGO });
  expect([logo, largeLogo]).toEqual([settings.LOGO, LARGE_LOGO].map(address));
  expect(held()).toEqual(['card-thumbnail.png', 'logo.png', 'logo.png', 'themeSetup.json']);
});

test('a file that has been cleared away is fetched anew', async () => {
  await dressedIn(settings);
  files.entries.delete(getFileName(settings.LOGO) ?? '');
  files.downloads.length = 0;
  const { logo } = await dressedAgainIn(settings);
  expect(files.downloads).toEqual([settings.LOGO]);
  expect(logo).toBe(address(settings.LOGO));
});

test('a changed file is fetched anew, and an old one removed', async () => {
  await dressedIn(settings);
  const changed = {
    LOGO: picture('logo').replace('vlk.ostrel', 'vlk.tarn'),
    CARD_THUMBNAIL: picture('section-thumbnail'),
  };
  await dressedIn(changed);
  expect(events).toEqual([['begin'], ...progress(25, 50, 75, 100), ['success']]);
  expect(ledger().assets).toEqual(changed);
  expect(held()).toEqual(['logo.png', 'section-thumbnail.png', 'themeSetup.json']);
});

test('a file whose successor does not come stays, and the app keeps it', async () => {
  await dressedIn(settings);
  await backend.reset();
  await backend.override('GET', '/assets/images/vlk.tarn/logo.png', { status: 503 });
  const changed = {
    LOGO: picture('logo').replace('vlk.ostrel', 'vlk.tarn'),
    CARD_THUMBNAIL: picture('section-thumbnail'),
  };
  await dressedAgainIn(changed);
  expect(events.at(-1)?.[0]).toBe('failure');
  expect(ledger().assets).toEqual({ ...changed, LOGO: settings.LOGO });
  expect(held()).toEqual(['logo.png', 'section-thumbnail.png', 'themeSetup.json']);
});

test('a failed download is none, and the retry fetches only what is missing', async () => {
  await backend.reset();
  await backend.override('GET', '/assets/images/vlk.ostrel/logo.png', { status: 503, times: 2 });
  await dressedAgainIn(settings);
  await dressedAgainIn(settings);
  expect(events).toEqual([['begin'], ['failure', { error: true, errorCount: 2 }]]);
  expect(ledger().assets).toEqual({ CARD_THUMBNAIL: settings.CARD_THUMBNAIL });

  files.downloads.length = 0;
  await dressedAgainIn(settings);
  expect(events).toEqual([['begin'], ...progress(100), ['success']]);
  expect(files.downloads).toEqual([settings.LOGO]);
});

test('asked for while it is under way, it is done once more before it ends', async () => {
  await backend.clearRequests();
  events.length = 0;
  await Promise.all(['reds', 'blues', 'greens'].map(key => ThemeSetupManager.setup(images, key)));
  const asked = (await backend.requests()).filter(({ path }) => path.startsWith('/realm-settings'));
  expect(asked).toHaveLength(2);
  expect(events.filter(([name]) => name !== 'progress')).toEqual([['begin'], ['success']]);
});

test.each([
  ['https://a.example/x/card_thumbnail.Ddrky.jpg?w=1/2', /^\w+-card_thumbnail\.Ddrky\.jpg$/],
  ['https://a.example/Interstate-Light', /^\w+-Interstate-Light\.ttf$/],
  ['https://a.example/..', /^\w+-\.\.\.ttf$/],
  ['https://a.example/..%2F..%2Flogo.png', /^\w+-2Flogo\.png$/],
  ['https://a.example/', /^$/],
])('the file of %s is named %s', (url, name) => expect(getFileName(url) ?? '').toMatch(name));

test('only files of the theme are fetched', () => {
  const url = 'https://a.example/file.png';
  const document = {
    ...builtInRealmDocument,
    settings: {
      LOGO: url,
      LANDING_BG_WEB: url,
      REDICRECT_ON_SPLASH_SCREEN_URL: url,
      CSAI_LIVE_VAST_URL: url,
      CSAI_VOD_VAST_URL: url,
      PRIMARY_COLOR: '#fff',
    },
    realmLanguages: [{ language: 'ar', region: 'AE', primaryFontUrl: url }],
  };
  expect(processAssets(document)).toEqual({ LOGO: url, primaryFontUrl: url });
});
