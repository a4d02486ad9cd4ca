/*
 * Holds the labels of the selected locale in memory and tells listeners when they change. `fetch`
 * validates a response and passes it to `update`, which swaps the labels, stores the whole
 * document and then notifies. `hydrate` reads that stored copy back into the same state. `get`
 * works on the labels in memory alone, so it needs no request and can be called before either has
 * finished.
 */
import type { AsyncStorageProvider } from '@/services/dependencyManager/storage';
import { HTTPHeaders } from '@/services/http/constants';
import type { Http } from '@/services/http/Http';
import { getOwn } from '@/utils/merge';
import * as s from '@/utils/schema';
import { getFormattedLabel, type LabelParams } from './getFormattedLabel';
import { missingLabel } from './labels';
import { getDocumentSchema, getTranslationsSchema } from './schema';
import type { LabelMap, TranslationsDocument } from './types';

interface Listener {
  notifyTranslationChange(): void;
}

interface Services {
  storageProvider: Pick<AsyncStorageProvider, 'get' | 'set'>;
  http: Pick<Http, 'get'>;
}

/** The labels of one document, cached in device storage and independent of the store. */
export class Translation {
  static readonly KEY_ROOT = '_LABEL_SERVICE';
  static readonly KEY_DEFAULT_LOCALE = 'DEFAULT_LOCALE';
  static readonly KEY_LAST_UPDATED = 'LAST_UPDATED';
  static readonly KEY_SELECTED_LOCALE = 'SELECTED_LOCALE';
  static readonly KEY_SERIALISED_TRANSLATIONS = 'SERIALISED_TRANSLATIONS';

  /**
   * A set, so a listener that is added twice is notified once.
   */
  readonly listeners = new Set<Listener>();
  /**
   * Replaced as a whole, never changed field by field, so the getters always describe one state.
   */
  private current: {
    labels: LabelMap;
    defaultLocale?: string;
    selectedLocale?: string;
    /** When the copy that `hydrate` found was stored. */
    lastUpdated?: number;
  } = { labels: {} };

  constructor(private readonly services: Services) {}

  get labels() {
    return this.current.labels;
  }

  get defaultLocale() {
    return this.current.defaultLocale;
  }

  get selectedLocale() {
    return this.current.selectedLocale;
  }

  get lastUpdated() {
    return this.current.lastUpdated;
  }

  addListener(listener: Listener) {
    this.listeners.add(listener);
  }

  removeListener(listener: Listener) {
    this.listeners.delete(listener);
  }

  /**
   * A response that fails validation throws before `update`, so the current labels and the stored
   * copy stay as they are.
   */
  async fetch(acceptLanguage?: string) {
    const headers = acceptLanguage ? { [HTTPHeaders.ACCEPT_LANGUAGE]: acceptLanguage } : undefined;
    const { parsedData } = await this.services.http.get('/label', { headers });
    return this.update(s.parse(getDocumentSchema(), parsedData, 'label response'));
  }

  async update({ default_locale, selected_locale, translations }: TranslationsDocument) {
    const labels = this.getSelectedLabels(translations, selected_locale);
    // Set before the write, so the new labels are readable while storage is still busy. If the
    // write rejects, they stay in use, but listeners are not notified.
    this.current = {
      ...this.current,
      labels,
      defaultLocale: default_locale,
      selectedLocale: selected_locale,
    };
    // Stores the translations of every locale in the document, not just the selected labels,
    // because `hydrate` selects from them again.
    await this.services.storageProvider.set(
      Translation.KEY_ROOT,
      JSON.stringify({
        [Translation.KEY_DEFAULT_LOCALE]: default_locale,
        [Translation.KEY_LAST_UPDATED]: Date.now(),
        [Translation.KEY_SELECTED_LOCALE]: selected_locale,
        [Translation.KEY_SERIALISED_TRANSLATIONS]: translations,
      }),
    );
    this.notify();
    return labels;
  }

  /** Loads the stored copy. Returns false when it is missing or malformed. */
  async hydrate() {
    const stored = await this.services.storageProvider.get(Translation.KEY_ROOT);
    // A copy may lack any of these fields, but one with a wrong type makes the whole copy
    // malformed.
    const schema = s.object({
      [Translation.KEY_DEFAULT_LOCALE]: s.optional(s.string),
      [Translation.KEY_LAST_UPDATED]: s.optional(s.number),
      [Translation.KEY_SELECTED_LOCALE]: s.optional(s.string),
      [Translation.KEY_SERIALISED_TRANSLATIONS]: s.optional(getTranslationsSchema()),
    });
    const copy = s.tryParseJson(schema, stored);
    if (!copy) return false;
    const translations = copy[Translation.KEY_SERIALISED_TRANSLATIONS];
    // An empty stored locale also falls back to the one in memory, and the labels are then
    // selected with that.
    const selectedLocale = copy[Translation.KEY_SELECTED_LOCALE] || this.selectedLocale;
    this.current = {
      labels: translations ? this.getSelectedLabels(translations, selectedLocale) : this.labels,
      defaultLocale: copy[Translation.KEY_DEFAULT_LOCALE] || this.defaultLocale,
      selectedLocale,
      lastUpdated: copy[Translation.KEY_LAST_UPDATED] || this.lastUpdated,
    };
    this.notify();
    return true;
  }

  /** An empty label counts as missing when params are given. */
  get(key: string, params: LabelParams = {}) {
    const text = getOwn(this.labels, key);
    const hasParams = Object.keys(params).length > 0;
    // Without params, `??` lets an empty label through as it is. With params, it becomes undefined
    // first and so yields the missing label.
    return getFormattedLabel((hasParams ? text || undefined : text) ?? missingLabel(key), params);
  }

  /**
   * The locale must match a key exactly: "fr-FR" finds nothing in a document that has only "fr".
   * The result is then empty, without a fallback to the default locale, and `get` treats each key
   * as missing.
   */
  getSelectedLabels(
    translations?: TranslationsDocument['translations'],
    locale?: string,
  ): LabelMap {
    return (locale && translations?.[locale]) || {};
  }

  /**
   * Runs synchronously, so callers must replace `current` first for listeners to read the new
   * labels.
   */
  private notify() {
    for (const listener of this.listeners) listener.notifyTranslationChange();
  }
}
