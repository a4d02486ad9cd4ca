import { builtInRealmDocument, type RealmDocument } from '@/config/realm';
import { settings } from '@/config/settings';
import { storage } from '@/platform/storage/index.scripted';
import { apiKey } from '@/services/dependencyManager/apiKey';
import { createStorageProviderService } from '@/services/dependencyManager/storage';
import { createHttpService } from '@/services/http/createHttpService';
import { backend } from '@/testing/backend';
import { setupServices } from '@/testing/setupServices';
import { createRealmService } from './createRealmService';
import { getRealmCustomizations } from './customizations';
import { defaultTheme } from './defaultTheme';
import { getLanguageFont } from './fonts';
import type { Realm } from './Realm';
import { transform } from './transform';

beforeAll(setupServices);

beforeEach(async () => {
  storage.entries.clear();
  await backend.reset();
});

async function createRealm() {
  const provider = await createStorageProviderService('vlk.ostrel', apiKey(), 'production');
  const http = createHttpService(provider, `${settings.api.url.production}/v2`);
  return createRealmService(builtInRealmDocument, 'vlk.ostrel', http, provider);
}

test('a fetched document changes everything but the fonts and languages', async () => {
  const realm = await createRealm();
  const { languages } = realm.data;
  const { fonts } = realm.data.theme;
  const fetched = {
    ...builtInRealmDocument,
    realmLanguages: [{ language: 'fr', region: 'FR' }],
    settings: { PRIMARY_COLOR: '#123456', PRIMARY_FONT_URL: 'https://fonts.example/Other' },
  };
  await backend.override('GET', '/realm-settings/realm/vlk.ostrel', { body: fetched });
  await realm.fetch();
  expect(realm.dataRaw).toEqual(fetched);
  expect(realm.data.theme.colors.primary).toBe('#123456');
  expect(realm.data.languages).toBe(languages);
  expect(realm.data.theme.fonts).toBe(fonts);
});

test('a failed fetch or an invalid document changes nothing', async () => {
  const realm = await createRealm();
  const { data } = realm;
  for (const rule of [{ status: 500 }, { body: '<html>' }, { body: { realm: 'vlk.ostrel' } }]) {
    await backend.override('GET', '/realm-settings/realm/vlk.ostrel', { times: 1, ...rule });
    await expect(realm.fetch()).rejects.toThrow();
  }
  expect(realm.data).toBe(data);
});

test('a malformed optional field or list item is dropped before the document is cached', async () => {
  const provider = { name: 'NEW_PROVIDER', order: 1, fields: [] };
  const body = {
    realm: 'vlk.ostrel',
    settings: { PRIMARY_COLOR: '#123456', BG_COLOR: 'x', LOGO: {}, WITH_COOKIE_BANNER: true },
    appSettings: { ANDROID: { supportedVersion: 2, id: 'ostrel' }, IOS: null },
    authenticationProviders: [null, provider, { order: 2 }],
    domains: 'ostrel.example',
  };
  await backend.override('GET', '/realm-settings/realm/vlk.ostrel', { body });
  await (await createRealm()).fetch();
  expect(JSON.parse(storage.entries.get('_REALM_SERVICE') ?? '').KEY_DATA_RAW).toEqual({
    realm: 'vlk.ostrel',
    settings: { PRIMARY_COLOR: '#123456', WITH_COOKIE_BANNER: true },
    appSettings: { ANDROID: { id: 'ostrel' } },
    authenticationProviders: [provider],
  });
});

test.each([
  ['the last fetched document', async () => {}, '#D23E11'],
  [
    'the last fetched document after a change of language',
    (realm: Realm) => realm.updateFonts('es', 'ES'),
    '#D23E11',
  ],
  ['the built-in document when the cache is not JSON', setCache('{"KEY_DATA":'), '#939598'],
  ['the built-in document when the cache is empty', setCache('{"KEY_LOCALE":"en_US"}'), '#939598'],
])('the next start begins with %s', async (_, prepare, primary) => {
  const realm = await createRealm();
  await realm.fetch();
  await prepare(realm);
  expect((await createRealm()).data.theme.colors.primary).toBe(primary);
});

function setCache(json: string) {
  return async () => void storage.entries.set('_REALM_SERVICE', json);
}

test('another language has its own fonts, also after the next start', async () => {
  const realm = await createRealm();
  const { data } = realm;
  await realm.updateFonts('es', 'ES');
  expect(realm.data).toBe(data);
  expect(JSON.parse(storage.entries.get('_REALM_SERVICE') ?? '')).toMatchObject({
    KEY_LOCALE: 'es_ES',
  });
  const { fonts } = data.theme;
  await realm.updateFonts('es', 'ES');
  expect(data.theme.fonts).toBe(fonts);
  expect((await createRealm()).data.theme.fonts.primaryName).toBe('InterstateCompressed-Bold');
});

const document: RealmDocument = {
  realm: 'vlk.tarn',
  settings: { SECONDARY_FONT_BOLD: 'a/Bold.ttf' },
  realmLanguages: [
    { language: 'ar', region: 'AE', primaryFontUrl: 'a/Cairo.ttf' },
    { language: 'ja', region: 'JP', primaryFontUrl: 'a/Noto.ttf', secondaryFontUrl: 'a/Sans.ttf' },
  ],
};

test.each([
  ['ar', 'AE', ['Cairo', 'Cairo', 'Cairo', 'Cairo']],
  ['ja', 'JP', ['Noto', 'Sans', 'Sans', 'Sans']],
  ['en', 'US', ['Roboto-Regular', 'Roboto-Medium', 'Bold', 'RobotoCondensed-Bold']],
])('the fonts of %s_%s', (languageCode, languageRegion, names) => {
  const fonts = getLanguageFont({
    realmDataRaw: document,
    languageCode,
    languageRegion,
    theme: defaultTheme,
  });
  expect([
    fonts.primaryName,
    fonts.secondaryName,
    fonts.secondaryBoldName,
    fonts.tertiaryName,
  ]).toEqual(names);
});

test.each([
  ['left out', '{"realm":"vlk.tarn","settings":{}}'],
  ['null', '{"realm":"vlk.tarn","settings":{},"realmLanguages":null,"appSettings":null}'],
])('a document whose optional fields are %s is transformed', (_, json) => {
  expect(transform(JSON.parse(json), defaultTheme, 'en_US')).toMatchObject({
    name: 'vlk.tarn',
    languages: [],
    theme: { colors: defaultTheme.colors },
    appSettings: { android: {}, ios: {} },
    authenticationProviders: [],
    domains: [],
  });
});

test.each([
  ['true', true],
  ['TRUE', false],
  [true, true],
  [undefined, undefined],
])('a cookie banner set to %p', (value, shown) => {
  const withBanner = { ...document, settings: { WITH_COOKIE_BANNER: value } };
  expect(transform(withBanner, defaultTheme, 'en_US').settings.withCookieBanner).toBe(shown);
});

test.each([
  [undefined, 1],
  [0, 1],
  [1.5, 1.5],
])('a card title scale of %s applies as %s', (scale, applied) => {
  const { fonts } = getRealmCustomizations({ customizations: { fonts: { cardTitle: { scale } } } });
  expect(fonts.cardTitle).toEqual({ scale: applied, weight: 'normal' });
});
