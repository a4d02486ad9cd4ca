/*
 * Runs the real `ThemeSetupManager` against a scripted backend, file store and font loader.
 * `runSetup` serves a realm document with the given settings, starts a run and returns the image
 * map that the run changed. The tests then compare that map with the emitted events, the ledger
 * and the recorded downloads. The manager and the `events` array outlive a test, so `beforeEach`
 * clears the stored files and the error count, and `runSetup` empties the events.
 */
import { images } from '@/assets/images';
import { builtInRealmDocument, type RealmDocument } from '@/config/realm';
import { EventManager } from '@/platform/events';
import { files } from '@/platform/files/index.scripted';
import { brokenFonts } from '@/platform/fonts/index.scripted';
import { backend } from '@/testing/backend';
import { setupApp } from '@/testing/setupApp';
import { extractFileName, processAssets } from './assets';
import { ThemeSetupEvent } from './ThemeSetupEvent';
import { ThemeSetupManager } from './ThemeSetupManager';

const origin = new URL(builtInRealmDocument.settings.LOGO ?? '').origin;
const imageUrl = (name: string) => `${origin}/assets/images/vlk.ostrel/${name}.png`;
const font = `${origin}/assets/fonts/Barlow-Regular`;

const events: unknown[][] = [];
// An event without a payload is stored as its name alone, so that it compares equal to
// `['begin']`.
for (const event of Object.values(ThemeSetupEvent)) {
  EventManager.addListener(event, payload => events.push(payload ? [event, payload] : [event]));
}
/**
 * Each step is the percentage of handled entries, where downloads and removals both count: four
 * entries give 25, 50, 75 and 100.
 */
const progress = (...steps: number[]) => steps.map(step => ['progress', { progress: step }]);

const settings = { LOGO: imageUrl('logo'), CARD_THUMBNAIL: imageUrl('card-thumbnail') };
/**
 * Two keys share one URL without an extension, which covers both the single download and the added
 * ".ttf".
 */
const fonts = { SECONDARY_FONT_URL: font, TERTIARY_FONT_URL: font };

async function resetAndRunSetup(theme: RealmDocument['settings']) {
  await backend.reset();
  return runSetup(theme);
}
/**
 * The default is a fresh copy, because a run replaces entries of the map in place. Pass an earlier
 * result to apply a second theme to the same map.
 */
async function runSetup(theme: RealmDocument['settings'], imageMap = { ...images }) {
  const body = { ...builtInRealmDocument, settings: theme, realmLanguages: [] };
  await backend.override('GET', '/realm-settings/realm/vlk.ostrel', { body });
  // The listeners push to this same array, so it is emptied in place, and afterwards holds the
  // events of this run only.
  events.length = 0;
  await ThemeSetupManager.setup(imageMap, 'reds');
  return imageMap;
}

/** The names of the stored files, without their hash prefix. */
const storedFiles = () => [...files.entries.keys()].map(name => name.replace(/^\w+-/, '')).sort();
const localUri = (url: string) => `file:///velk/${extractFileName(url)}`;
const ledger = () => JSON.parse(files.entries.get('themeSetup.json') ?? '');
beforeEach(async () => {
  // The ledger is one of these entries, so this also makes the next run start without any known
  // download.
  files.entries.clear();
  files.downloads.length = 0;
  ThemeSetupManager.clearErrorState();
  await setupApp();
});

test('the first run downloads each file once and applies it, and the next one downloads nothing', async () => {
  const themed = await resetAndRunSetup({ ...settings, ...fonts });
  // Four assets are missing and none is stale, so each adds 25, although the two font keys wait
  // for the same download.
  expect(events).toEqual([['begin'], ...progress(25, 50, 75, 100), ['success']]);
  expect(ledger()).toEqual({ partitionKey: 'reds', assets: { ...settings, ...fonts } });
  // `largeLogo` prefers `LARGE_LOGO`, which these settings lack, and so falls back to `LOGO`.
  expect(themed).toEqual({
    ...images,
    logo: localUri(settings.LOGO),
    largeLogo: localUri(settings.LOGO),
    videoPlaceholder: localUri(settings.CARD_THUMBNAIL),
  });
  const fetched = [settings.LOGO, settings.CARD_THUMBNAIL, `${font}.ttf`];
  expect(files.downloads).toEqual(fetched);

  expect(await runSetup({ ...settings, ...fonts })).toEqual(themed);
  // With nothing missing or stale there is no entry to process, hence no progress event.
  expect(events).toEqual([['begin'], ['success']]);
  expect(files.downloads).toEqual(fetched);

  const restored = { ...images };
  await ThemeSetupManager.restore(restored);
  expect(restored).toEqual(themed);
});

test('an image that the theme drops is replaced by the built-in one', async () => {
  const themed = await resetAndRunSetup(settings);
  await backend.reset();
  const { LOGO } = settings;
  // The map still holds the card thumbnail of the first run. `videoPlaceholder` returns to the
  // built-in image because `buildImages` assigns all built-in images before the themed ones.
  expect(await runSetup({ LOGO }, themed)).toEqual({
    ...images,
    logo: localUri(LOGO),
    largeLogo: localUri(LOGO),
  });
});

test('two URLs with the same file name get separate files', async () => {
  // Both URLs end in "logo.png", but the hash covers the whole URL, so the local names differ.
  const LARGE_LOGO = imageUrl('logo').replace('vlk.ostrel', 'vlk.tarn');
  const { logo, largeLogo } = await resetAndRunSetup({ ...settings, LARGE_LOGO });
  expect([logo, largeLogo]).toEqual([settings.LOGO, LARGE_LOGO].map(localUri));
  expect(storedFiles()).toEqual(['card-thumbnail.png', 'logo.png', 'logo.png', 'themeSetup.json']);
});

test('a file that the system deleted is downloaded again', async () => {
  await resetAndRunSetup(settings);
  // The ledger still lists the logo; only the check for the file itself reveals that it is gone.
  files.entries.delete(extractFileName(settings.LOGO) ?? '');
  files.downloads.length = 0;
  const { logo } = await runSetup(settings);
  expect(files.downloads).toEqual([settings.LOGO]);
  expect(logo).toBe(localUri(settings.LOGO));
});

// Each value is valid JSON of the wrong shape, so it is the schema that has to reject it, not the
// parser.
test.each(['null', '{"assets":null}', '{"assets":{"LOGO":7}}', '{"assets":["x"]}'])(
  'a ledger stored as %s counts as empty',
  async json => {
    files.entries.set('themeSetup.json', json);
    await ThemeSetupManager.restore({ ...images });
    await resetAndRunSetup(settings);
    expect(events.at(-1)).toEqual(['success']);
    expect(ledger().assets).toEqual(settings);
  },
);

test('a changed file is downloaded, and the stale one removed', async () => {
  await resetAndRunSetup(settings);
  const changed = {
    LOGO: imageUrl('logo').replace('vlk.ostrel', 'vlk.tarn'),
    CARD_THUMBNAIL: imageUrl('section-thumbnail'),
  };
  await resetAndRunSetup(changed);
  // Two downloads and two removals make four entries. `ledger.add` has overwritten both keys by
  // then, so no entry uses the old URLs and their files can go.
  expect(events).toEqual([['begin'], ...progress(25, 50, 75, 100), ['success']]);
  expect(ledger().assets).toEqual(changed);
  expect(storedFiles()).toEqual(['logo.png', 'section-thumbnail.png', 'themeSetup.json']);
});

// A 404 is logged as a bad file and counts as processed, while a 503 is a gateway error that fails
// the run once the remaining entries have settled.
test.each([
  [404, 'success'],
  [503, 'failure'],
])(
  'a replacement that gets %s keeps the earlier file, and the run ends in %s',
  async (status, outcome) => {
    await resetAndRunSetup(settings);
    await backend.reset();
    await backend.override('GET', '/assets/images/vlk.tarn/logo.png', { status });
    const changed = {
      LOGO: imageUrl('logo').replace('vlk.ostrel', 'vlk.tarn'),
      CARD_THUMBNAIL: imageUrl('section-thumbnail'),
    };
    await runSetup(changed);
    expect(events.at(-1)?.[0]).toBe(outcome);
    // The failed logo never reached `ledger.add`, so its old entry and file stay. The thumbnail is
    // replaced in both cases.
    expect(ledger().assets).toEqual({ ...changed, LOGO: settings.LOGO });
    expect(storedFiles()).toEqual(['logo.png', 'section-thumbnail.png', 'themeSetup.json']);
  },
);

test('a font that does not load ends no run, and the next one downloads it again', async () => {
  brokenFonts.add('Barlow-Regular');
  await resetAndRunSetup({ ...settings, ...fonts });
  expect(events.at(-1)).toEqual(['success']);
  // `buildFonts` catches the error and removes both font keys. Without an entry, the font counts
  // as missing in the next run.
  expect(ledger().assets).toEqual(settings);
  brokenFonts.clear();
});

test('a failed download is not recorded, and the retry downloads only the missing files', async () => {
  await backend.reset();
  // Two responses fail, one for each of the next two runs; the third run gets the file.
  await backend.override('GET', '/assets/images/vlk.ostrel/logo.png', { status: 503, times: 2 });
  await runSetup(settings);
  await runSetup(settings);
  // The events are those of the second run, but the error count adds up over both. There is no
  // progress, because the only missing file failed.
  expect(events).toEqual([['begin'], ['failure', { error: true, errorCount: 2 }]]);
  expect(ledger().assets).toEqual({ CARD_THUMBNAIL: settings.CARD_THUMBNAIL });

  files.downloads.length = 0;
  await runSetup(settings);
  expect(events).toEqual([['begin'], ...progress(100), ['success']]);
  expect(files.downloads).toEqual([settings.LOGO]);
});

test('the theme of a realm that has just been fetched is set up again only after a failure', async () => {
  await resetAndRunSetup(settings);
  events.length = 0;
  // The realm equals the applied one and is declared current, so `setup` returns before it emits
  // anything.
  await ThemeSetupManager.setup(images, undefined, true);
  expect(events).toEqual([]);

  await backend.reset();
  await backend.override('GET', '/realm-settings/realm/vlk.ostrel', { status: 503 });
  await ThemeSetupManager.setup(images);
  // The failed run had already cleared `appliedRealm`, so this call is not skipped. It does not
  // fetch the realm, so the 503 cannot affect it.
  await ThemeSetupManager.setup(images, undefined, true);
  expect(events.map(([name]) => name)).toEqual(['begin', 'failure', 'begin', 'success']);
});

test('calls during a run repeat the work once before it ends', async () => {
  await backend.clearRequests();
  events.length = 0;
  // The first call starts its run at once with "reds". The others only set the pending request,
  // where "greens" overwrites "blues", so two passes fetch the realm twice within one begin and
  // success.
  await Promise.all(['reds', 'blues', 'greens'].map(key => ThemeSetupManager.setup(images, key)));
  const requests = (await backend.requests()).filter(({ path }) =>
    path.startsWith('/realm-settings'),
  );
  expect(requests).toHaveLength(2);
  expect(events.filter(([name]) => name !== 'progress')).toEqual([['begin'], ['success']]);
});

// The query is cut off first, or the first name would be "2". "%" is not allowed in a name, so
// only the text after the last one remains. A URL that ends in "/" has no name.
test.each([
  ['https://a.example/x/card_thumbnail.Ddrky.jpg?w=1/2', /^\w+-card_thumbnail\.Ddrky\.jpg$/],
  ['https://a.example/Interstate-Light', /^\w+-Interstate-Light\.ttf$/],
  ['https://a.example/..', /^\w+-\.\.\.ttf$/],
  ['https://a.example/..%2F..%2Flogo.png', /^\w+-2Flogo\.png$/],
  ['https://a.example/', /^$/],
])('the file of %s is named %s', (url, name) => expect(extractFileName(url) ?? '').toMatch(name));

// All keys but the colour hold the same valid URL, so the key alone decides. "WEB" rules out a
// font, and `primaryFontUrl` shows that the font check ignores case and covers language entries.
test('only theme files count as assets', () => {
  const url = 'https://a.example/file.png';
  const document = {
    ...builtInRealmDocument,
    settings: {
      LOGO: url,
      LANDING_BG_WEB: url,
      REDICRECT_ON_SPLASH_SCREEN_URL: url,
      CSAI_LIVE_VAST_URL: url,
      CSAI_VOD_VAST_URL: url,
      SEASONAL_CALENDAR: url,
      TERMS_URL: url,
      PRIMARY_FONT_URL: url,
      PRIMARY_FONT_URL_WEB: url,
      PRIMARY_COLOR: '#fff',
    },
    realmLanguages: [{ language: 'ar', region: 'AE', primaryFontUrl: url }],
  };
  expect(processAssets(document)).toEqual({
    LOGO: url,
    PRIMARY_FONT_URL: url,
    primaryFontUrl: url,
  });
});
