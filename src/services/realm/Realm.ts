import type { RealmDocument } from '@/config/realm';
import { type AsyncStorageProvider, StorageKeys } from '@/services/dependencyManager/storage';
import type { Http } from '@/services/http/Http';
import { defaultTheme } from './defaultTheme';
import { getLanguageFont } from './fonts';
import { transform } from './transform';
import type { RealmData } from './types';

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
 * What the app knows of its realm: the built-in document at first, the fetched one later. Fonts
 * and languages stay those of the built-in document, because the app is built with them.
 */
export class Realm {
  static readonly KEY_ROOT = '_REALM_SERVICE';

  http: Http;
  private readonly name: string;
  private readonly storage: AsyncStorageProvider;
  private readonly defaultRealmData: RealmDocument;
  private activeLocale = 'en_US';
  private hasItsFonts = false;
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

  /** The document that the data comes from. */
  get dataRaw() {
    return this.current.dataRaw;
  }

  async fetch() {
    const token = await this.storage.get(StorageKeys.AUTH_TOKEN);
    const { parsedData } = await this.http.get<RealmDocument>(
      `/realm-settings/realm/${this.name}`,
      { useAuth: Boolean(token) },
    );
    return this.processRawData(parsedData);
  }

  async processRawData(document: RealmDocument) {
    const { theme, ...data } = transform(document, defaultTheme, this.activeLocale);
    const { languages } = this.data;
    const { fonts } = this.data.theme;
    this.current = { data: { ...data, languages, theme: { ...theme, fonts } }, dataRaw: document };
    await this.refreshCache();
    return this.data;
  }

  /** Changes the fonts inside the current record, so that all who hold it see them. */
  async updateFonts(languageCode: string, languageRegion: string) {
    const locale = `${languageCode}_${languageRegion}`;
    // Every screen asks for them when it opens.
    if (this.hasItsFonts && locale === this.activeLocale) return;
    this.activeLocale = locale;
    this.hasItsFonts = true;
    this.data.theme.fonts = getLanguageFont({
      realmDataRaw: this.defaultRealmData,
      languageCode,
      languageRegion,
      theme: defaultTheme,
    });
    await this.refreshCache();
  }

  /** Loads the copy on the device, unless there is none with the fonts of the active language. */
  async hydrate() {
    const stored = await this.storage.get(Realm.KEY_ROOT);
    if (!stored) return false;
    const cache: Partial<Cache> = JSON.parse(stored);
    if (cache.KEY_LOCALE !== this.activeLocale) return false;
    const { KEY_DATA: data = this.data, KEY_DATA_RAW: dataRaw = this.dataRaw } = cache;
    this.current = { data, dataRaw };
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
}
