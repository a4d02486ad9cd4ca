/*
 * Tests label lookup, error labels, language keys, realm languages and the `Translation` cache,
 * with faked HTTP answers and, in one test, faked storage. The order of the tests matters, because
 * `selectedLanguage` and `DependencyManager.instance` are shared by the whole file: the first test
 * needs the accessor unbound, and the realm test expects no match before it sets an instance.
 */
import { builtInRealmDocument } from '@/config/realm';
import {
  AsyncStorageProvider,
  createStorageProviderService,
  DependencyManager,
} from '@/services/dependencyManager';
import { Http } from '@/services/http/Http';
import { Realm } from '@/services/realm/Realm';
import {
  defaultTranslations,
  formatLanguage,
  getErrorLabel,
  getLabel,
  getLanguageAlignment,
  getServerLabel,
  getTrueSecondaryKey,
  hasLabel,
  hasServerLabel,
  isSameLanguage,
  type LabelMap,
  selectedLanguage,
} from '.';
import { findRealmLanguage, getDefaultRealmLanguage, isSupportedLanguage } from './realmLanguages';
import { Translation } from './Translation';

const { en_US } = defaultTranslations.translations;
const storageProvider = new AsyncStorageProvider();

/** An HTTP client that responds to every request with this body. */
const createHttp = (body: unknown) =>
  new Http({
    baseUrl: '',
    storageProvider,
    // Answers without a network, and offers the body both as an object and as JSON text.
    driver: async url => ({
      ok: true,
      status: 200,
      url,
      headers: { get: () => 'application/json' },
      json: async () => body,
      text: async () => JSON.stringify(body),
    }),
  });

/**
 * Rebinds the shared accessor, so the labels of the last call stay in force for later tests.
 */
const setLabels = (translations: LabelMap = en_US) =>
  selectedLanguage.bindTo(() => ({ setLanguage: 'en_US', translations }));

// Must stay first: once `setLabels` has run, the accessor is bound for the rest of the file.
test('reading a label before the app is wired is an error', () => {
  expect(() => getLabel('ok')).toThrow('selectedLanguage was called before it was bound');
});

describe('with the built-in labels', () => {
  // Runs when this group starts, not when the file is read, so the test above still finds the
  // accessor unbound.
  beforeAll(() => setLabels());

  // Keys are matched exactly, with case and spaces. A param with no placeholder is ignored, and a
  // placeholder with no param stays as it is. The value "$& $'" would insert matched text if it
  // were passed to `replace` as a plain string.
  test.each([
    ['ok', {}, 'OK'],
    ['noSuchKey', { name: 1 }, '__##noSuchKey##__'],
    ['LiveStats', {}, '__##LiveStats##__'],
    ['live Stats', {}, 'Live Stats'],
    ['constructor', {}, '__##constructor##__'],
    ['wtwMessage', {}, ''],
    ['thereAreMultipleItems', { nbitems: 3 }, 'There are 3 items'],
    ['thereAreMultipleItems', { other: 3 }, 'There are {{nbitems}} items'],
    ['nbCountdown', { nbDays: '1d', nbHours: '2h', nbMinutes: '3m' }, '1d 2h 3m'],
    ['welcomeToRealm', { realm: "$& $'" }, "Welcome to $& $'"],
  ])('%s with %p reads %s', (key, params, text) => {
    expect(getServerLabel(key, params)).toBe(text);
  });

  test('a misspelt key fails the type check', () => {
    // @ts-expect-error: the key is "liveNow".
    expect(getLabel('liveNwo')).toBe('__##liveNwo##__');
  });

  test('an empty label counts as missing', () => {
    expect([hasLabel('ok'), hasLabel('wtwMessage'), hasServerLabel('toString')]).toEqual([
      true,
      false,
      false,
    ]);
  });

  // Rows with two sources show the priority. With `code: '409'` and status 500, the code is looked
  // up first and gives 'accountAlreadyLinked'. With 'no key' and 'emailErrorCode', the first
  // message that has a label wins, ahead of the context's label for status 409.
  test.each([
    [undefined, undefined, 'sorrySomethingWentWrong'],
    [{ status: 404 }, 'authentication', 'failedAuthentication'],
    [{ status: 404 }, undefined, 'sorrySomethingWentWrong'],
    [{ status: 500 }, 'authentication', 'sorrySomethingWentWrong'],
    [{ status: 504 }, 'authentication', 'gatewayTimeout'],
    [{ status: 500, code: '409' }, 'socialAuthentication', 'accountAlreadyLinked'],
    [{ status: 409, messages: ['no key', 'emailErrorCode'] }, 'register', 'emailErrorCode'],
    [{ message: 'invalidToken', code: 'ok' }, undefined, 'invalidToken'],
    [{ message: 'Invalid token' }, undefined, 'invalidToken'],
    [{ message: 'SELF_SUSPENDED_USER' }, undefined, 'selfSuspendedUser'],
    [{ message: 'constructor', code: 'toString' }, 'register', 'sorrySomethingWentWrong'],
    [{ message: { text: 1 }, messages: 'ok' }, undefined, 'sorrySomethingWentWrong'],
  ] as const)('the error %p in context %s gets the label %s', (error, context, label) => {
    expect(getErrorLabel(error, context)).toBe(label);
  });
});

test('a placeholder that is written twice is filled once', () => {
  setLabels({ twice: '{{a}} {{a}}' });
  expect(getServerLabel('twice', { a: 1 })).toBe('1 {{a}}');
});

describe('language keys', () => {
  test('convert to and from the hyphenated form', () => {
    expect(formatLanguage('en_US')).toBe('en-US');
    expect(formatLanguage('en-US', '-', '_')).toBe('en_US');
    expect(formatLanguage()).toBe('');
  });

  test.each([
    ['en_GB', 'en_US', true],
    ['en', 'en_US', true],
    ['pt_BR', 'es_BR', false],
  ])('%s and %s are the same language: %p', (first, second, isSame) => {
    expect(isSameLanguage(first, second)).toBe(isSame);
  });

  test.each([
    ['ar_SA', 'right'],
    ['he_IL', 'right'],
    ['fa_IR', 'right'],
    ['fa_AF', 'left'],
    ['en_US', 'left'],
  ])('%s aligns to the %s', (key, alignment) => {
    expect(getLanguageAlignment(key)).toBe(alignment);
  });

  // The result need not be a key of `languageNames`: "pt" is returned although no entry has that
  // key.
  test('fall back to the bare language', () => {
    expect([getTrueSecondaryKey('pt_BR'), getTrueSecondaryKey('pt_AO')]).toEqual(['pt_BR', 'pt']);
  });
});

test('the first realm language that matches regardless of region is found', () => {
  // No realm has been set yet, so there are no languages to search.
  expect(isSupportedLanguage('es_ES')).toBeUndefined();

  // The order is the point: es/MX comes first, so a search by language alone returns it even for
  // "es_ES", and only the search for the exact region reaches es/ES.
  const realmLanguages = [
    { language: 'es', region: 'MX' },
    { language: 'es', region: 'ES' },
  ];
  const http = createHttp({});
  const defaultDataRaw = { ...builtInRealmDocument, realmLanguages };
  const realm = new Realm({ name: 'vlk.tarn', http, storageProvider, defaultDataRaw });
  DependencyManager.instance = new DependencyManager(http, realm, storageProvider);

  expect(isSupportedLanguage('es_ES')).toEqual(realmLanguages[0]);
  expect(isSupportedLanguage('pt_BR')).toBeUndefined();
  expect(findRealmLanguage('es_ES')).toEqual(realmLanguages[1]);
  expect(findRealmLanguage('es_CL')).toEqual(realmLanguages[0]);
  expect(getDefaultRealmLanguage()).toEqual(realmLanguages[0]);
});

// The stored copies are text that is not JSON, JSON that is not an object, and a document whose
// label is a number.
test.each([
  '{',
  'null',
  '{"SELECTED_LOCALE":"en_US","SERIALISED_TRANSLATIONS":{"en_US":{"ok":7}}}',
])('the malformed stored copy %s yields string labels only', async stored => {
  const storage = { get: async () => stored, set: async () => {} };
  const labels = new Translation({ storageProvider: storage, http: createHttp({}) });
  await labels.hydrate();
  expect(typeof labels.get('ok')).toBe('string');
});

test('a translations document is cached in storage', async () => {
  await createStorageProviderService('vlk.tarn', 'key', 'qa');
  const http = createHttp({
    default_locale: 'en_US',
    selected_locale: 'es_ES',
    translations: { es_ES: { ok: 'Vale', hello: 'Hola {{name}}', none: '' } },
  });
  const labels = new Translation({ storageProvider, http });
  const notifyTranslationChange = jest.fn();
  // False, as nothing has been stored yet; the second `hydrate` below gives true.
  expect(await labels.hydrate()).toBe(false);

  // Added after `hydrate`, so the count covers `fetch` alone.
  labels.addListener({ notifyTranslationChange });
  await labels.fetch('es-ES');
  expect(notifyTranslationChange).toHaveBeenCalledTimes(1);
  expect(labels.get('hello', { name: 'Ana' })).toBe('Hola Ana');
  expect([labels.get('none'), labels.get('none', { name: 'Ana' })]).toEqual(['', '__##none##__']);

  // This second instance does not fetch, so 'Vale' has to come from the stored copy.
  const later = new Translation({ storageProvider, http });
  expect(await later.hydrate()).toBe(true);
  expect(later.get('ok')).toBe('Vale');
  expect(later.lastUpdated).toBeGreaterThan(0);

  // The new language has no labels, and the Spanish ones of the previous document are not used in
  // their place.
  await later.update({ default_locale: 'en_US', selected_locale: 'fr_FR', translations: {} });
  expect(later.get('ok')).toBe('__##ok##__');
});
