import type { RealmDocument } from '@/config/realm';
import { realmDocumentSchema } from '@/config/realm/document';
import { type AsyncStorageProvider, StorageKeys } from '@/services/dependencyManager/storage';
import type { Http } from '@/services/http/Http';
import * as s from '@/utils/schema';
import { defaultTheme } from './defaultTheme';
import { getLanguageFont } from './fonts';
import { type RealmData, transform } from './transform';

interface RealmOptions {
  name: string;
  http: Http;
  storageProvider: AsyncStorageProvider;
  defaultDataRaw: RealmDocument;
}

interface Cache {
  KEY_DATA: RealmData;
  KEY_DATA_RAW: RealmDocument;
  KEY_LAST_UPDATED: number;
  KEY_LOCALE: string;
}

/**
 * Only the document is read back. The data is derived from it again, with the fonts of the built-in
 * document, so the language that was in use when the cache was written does not matter.
 */
const cacheSchema = s.object({ KEY_DATA_RAW: realmDocumentSchema });

/**
 * Holds the realm's configuration: the cached or built-in document at first, the fetched one later.
 * Fonts and languages stay those of the built-in document, because the app is built with them.
 */
export class Realm {
  static readonly KEY_ROOT = '_REALM_SERVICE';

  http: Http;
  private readonly name: string;
  private readonly storage: AsyncStorageProvider;
  private readonly defaultRealmData: RealmDocument;
  private activeLocale = 'en_US';
  private hasUpdatedFonts = false;
  private current: { data: RealmData; dataRaw: RealmDocument };

  constructor({ name, http, storageProvider, defaultDataRaw }: RealmOptions) {
    this.name = name;
    this.http = http;
    this.storage = storageProvider;
    this.defaultRealmData = defaultDataRaw;
    this.current = {
      data: transform(defaultDataRaw, defaultTheme, this.activeLocale),
      dataRaw: defaultDataRaw,
    };
  }

  get data() {
    return this.current.data;
  }

  /** The document that `data` is derived from. */
  get dataRaw() {
    return this.current.dataRaw;
  }

  /** Rejects, and changes nothing, when the request fails or the response is no realm document. */
  async fetch() {
    const token = await this.storage.get(StorageKeys.AUTH_TOKEN);
    const { parsedData } = await this.http.get<unknown>(`/realm-settings/realm/${this.name}`, {
      useAuth: Boolean(token),
    });
    return this.processRawData(s.parse(realmDocumentSchema, parsedData, 'realm document'));
  }

  async processRawData(document: RealmDocument) {
    this.applyDocument(document);
    await this.refreshCache();
    return this.data;
  }

  /** Mutates the current `data`, so that code holding a reference to it sees the new fonts. */
  async updateFonts(languageCode: string, languageRegion: string) {
    const locale = `${languageCode}_${languageRegion}`;
    // Every screen calls this when it mounts, so an unchanged language must cost nothing.
    if (this.hasUpdatedFonts && locale === this.activeLocale) return;
    this.activeLocale = locale;
    this.hasUpdatedFonts = true;
    this.data.theme.fonts = getLanguageFont({
      realmDataRaw: this.defaultRealmData,
      languageCode,
      languageRegion,
      theme: defaultTheme,
    });
    await this.refreshCache();
  }

  /** Loads the cached document. Returns false when it is missing or invalid. */
  async hydrate() {
    const cache = s.tryParseJson(cacheSchema, await this.storage.get(Realm.KEY_ROOT));
    if (!cache) return false;
    this.applyDocument(cache.KEY_DATA_RAW);
    return true;
  }

  async refreshCache() {
    const cache: Cache = {
      KEY_DATA: this.data,
      KEY_DATA_RAW: this.dataRaw,
      KEY_LAST_UPDATED: Date.now(),
      KEY_LOCALE: this.activeLocale,
    };
    await this.storage.set(Realm.KEY_ROOT, JSON.stringify(cache));
  }

  private applyDocument(document: RealmDocument) {
    const { theme, ...data } = transform(document, defaultTheme, this.activeLocale);
    const { languages } = this.data;
    const { fonts } = this.data.theme;
    this.current = { data: { ...data, languages, theme: { ...theme, fonts } }, dataRaw: document };
  }
}
