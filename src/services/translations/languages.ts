/*
 * Holds the table of language names and answers questions about language keys such as "en_US".
 * Everything here is constant data or a pure function, so no order of calls matters. To align
 * text, `getLanguageAlignment` resolves a key with `getTrueSecondaryKey`, reads the direction of
 * that entry in `languageNames` and turns it into a side. Keys use an underscore, and
 * `formatLanguage` converts them where a hyphen is expected.
 */
import type { ValueOf } from '@/utils/valueOf';

/**
 * `as const` keeps the values as the literals 'ltr' and 'rtl'. Without it they would widen to
 * string, and the type below would accept any text.
 */
export const LanguageDirection = { LTR: 'ltr', RTL: 'rtl' } as const;
/**
 * The type shares its name with the constant, so `LanguageDirection` works in a type position and
 * `LanguageDirection.RTL` as a value.
 */
export type LanguageDirection = ValueOf<typeof LanguageDirection>;

/** The language's own name under its own key, its English name under "en_GB". */
type LanguageName = Readonly<Record<string, string>> & { direction: LanguageDirection };

/**
 * The full key to use for each bare language: "pt" leads to "pt_PT", not "pt_BR". Each value is
 * also a key of `languageNames`, so keep the two tables in step when adding a language. Arabic and
 * Basque have no region here and map to themselves.
 */
const primaryDialects: Readonly<Record<string, string>> = {
  af: 'af_ZA',
  ar: 'ar',
  bg: 'bg_BG',
  ca: 'ca_AD',
  cs: 'cs_CZ',
  cy: 'cy_GB',
  da: 'da_DK',
  de: 'de_DE',
  el: 'el_GR',
  en: 'en_US',
  es: 'es_ES',
  et: 'et_EE',
  eu: 'eu',
  fa: 'fa_IR',
  fi: 'fi_FI',
  fr: 'fr_FR',
  he: 'he_IL',
  hr: 'hr_HR',
  hu: 'hu_HU',
  id: 'id_ID',
  is: 'is_IS',
  it: 'it_IT',
  ja: 'ja_JP',
  ka: 'ka_GE',
  km: 'km_KH',
  ko: 'ko_KR',
  lt: 'lt_LT',
  lv: 'lv_LV',
  mn: 'mn_MN',
  nb: 'nb_NO',
  nl: 'nl_NL',
  nn: 'nn_NO',
  pl: 'pl_PL',
  pt: 'pt_PT',
  ro: 'ro_RO',
  ru: 'ru_RU',
  sk: 'sk_SK',
  sl: 'sl_SI',
  sr: 'sr_RS',
  sv: 'sv_SE',
  th: 'th_TH',
  tr: 'tr_TR',
  uk: 'uk_UA',
  vi: 'vi_VN',
  zh: 'zh_CN',
};

/**
 * Entries are found by the exact key first, then by its first two letters. Only "ar" and "eu" are
 * stored without a region, so "ar_SA" resolves to the entry "ar", while "de_LI" shortens to "de"
 * and finds none. "en_GB" has a single name because its own name and its English name share that
 * key.
 */
const languageNames: Readonly<Record<string, LanguageName>> = {
  af_ZA: { af_ZA: 'Afrikaans', en_GB: 'Afrikaans', direction: LanguageDirection.LTR },
  ar: { ar: 'العربية', en_GB: 'Arabic', direction: LanguageDirection.RTL },
  ar_AE: {
    ar_AE: 'العربية (الإمارات العربية المتحدة)',
    en_GB: 'Arabic (United Arab Emirates)',
    direction: LanguageDirection.RTL,
  },
  bg_BG: { bg_BG: 'Български', en_GB: 'Bulgarian', direction: LanguageDirection.LTR },
  ca_AD: { ca_AD: 'Català', en_GB: 'Catalan', direction: LanguageDirection.LTR },
  cs_CZ: { cs_CZ: 'Čeština', en_GB: 'Czech', direction: LanguageDirection.LTR },
  cy_GB: { cy_GB: 'Cymraeg', en_GB: 'Welsh', direction: LanguageDirection.LTR },
  da_DK: { da_DK: 'Dansk', en_GB: 'Danish', direction: LanguageDirection.LTR },
  de_AT: {
    de_AT: 'Deutsch (Österreich)',
    en_GB: 'German (Austria)',
    direction: LanguageDirection.LTR,
  },
  de_CH: {
    de_CH: 'Deutsch (Schweiz)',
    en_GB: 'German (Switzerland)',
    direction: LanguageDirection.LTR,
  },
  de_DE: {
    de_DE: 'Deutsch (Deutschland)',
    en_GB: 'German (Germany)',
    direction: LanguageDirection.LTR,
  },
  el_GR: { el_GR: 'Ελληνικά', en_GB: 'Greek', direction: LanguageDirection.LTR },
  en_GB: { en_GB: 'English (UK)', direction: LanguageDirection.LTR },
  en_US: { en_US: 'English (US)', en_GB: 'English (US)', direction: LanguageDirection.LTR },
  es_CL: { es_CL: 'Español (Chile)', en_GB: 'Spanish (Chile)', direction: LanguageDirection.LTR },
  es_ES: { es_ES: 'Español (España)', en_GB: 'Spanish (Spain)', direction: LanguageDirection.LTR },
  es_MX: { es_MX: 'Español (México)', en_GB: 'Spanish (Mexico)', direction: LanguageDirection.LTR },
  et_EE: { et_EE: 'Eesti', en_GB: 'Estonian', direction: LanguageDirection.LTR },
  eu: { eu: 'Euskara', en_GB: 'Basque', direction: LanguageDirection.LTR },
  fa_IR: { fa_IR: 'فارسی', en_GB: 'Persian', direction: LanguageDirection.RTL },
  fi_FI: { fi_FI: 'Suomi', en_GB: 'Finnish', direction: LanguageDirection.LTR },
  fr_CA: { fr_CA: 'Français (Canada)', en_GB: 'French (Canada)', direction: LanguageDirection.LTR },
  fr_FR: { fr_FR: 'Français', en_GB: 'French (France)', direction: LanguageDirection.LTR },
  he_IL: { he_IL: 'עברית', en_GB: 'Hebrew', direction: LanguageDirection.RTL },
  hr_HR: { hr_HR: 'Hrvatski', en_GB: 'Croatian', direction: LanguageDirection.LTR },
  hu_HU: { hu_HU: 'Magyar', en_GB: 'Hungarian', direction: LanguageDirection.LTR },
  id_ID: { id_ID: 'Bahasa Indonesia', en_GB: 'Indonesian', direction: LanguageDirection.LTR },
  is_IS: { is_IS: 'Íslenska', en_GB: 'Icelandic', direction: LanguageDirection.LTR },
  it_IT: { it_IT: 'Italiano', en_GB: 'Italian', direction: LanguageDirection.LTR },
  ja_JP: { ja_JP: '日本語', en_GB: 'Japanese', direction: LanguageDirection.LTR },
  ka_GE: { ka_GE: 'ქართული ენა', en_GB: 'Georgian', direction: LanguageDirection.LTR },
  km_KH: { km_KH: 'ភាសាខ្មែរ', en_GB: 'Khmer', direction: LanguageDirection.LTR },
  ko_KR: { ko_KR: '한국어', en_GB: 'Korean', direction: LanguageDirection.LTR },
  lt_LT: { lt_LT: 'Lietuvių', en_GB: 'Lithuanian', direction: LanguageDirection.LTR },
  lv_LV: { lv_LV: 'Latviešu', en_GB: 'Latvian', direction: LanguageDirection.LTR },
  mn_MN: { mn_MN: 'Монгол', en_GB: 'Mongolian', direction: LanguageDirection.LTR },
  nb_NO: { nb_NO: 'Norsk bokmål', en_GB: 'Norwegian (Bokmål)', direction: LanguageDirection.LTR },
  nl_BE: { nl_BE: 'Vlaams', en_GB: 'Flemish', direction: LanguageDirection.LTR },
  nl_NL: { nl_NL: 'Nederlands', en_GB: 'Dutch', direction: LanguageDirection.LTR },
  nn_NO: { nn_NO: 'Norsk nynorsk', en_GB: 'Norwegian (Nynorsk)', direction: LanguageDirection.LTR },
  pl_PL: { pl_PL: 'Polski', en_GB: 'Polish', direction: LanguageDirection.LTR },
  pt_BR: {
    pt_BR: 'Português (Brasil)',
    en_GB: 'Portuguese (Brazil)',
    direction: LanguageDirection.LTR,
  },
  pt_PT: {
    pt_PT: 'Português (Portugal)',
    en_GB: 'Portuguese (Portugal)',
    direction: LanguageDirection.LTR,
  },
  ro_RO: { ro_RO: 'Română', en_GB: 'Romanian', direction: LanguageDirection.LTR },
  ru_RU: { ru_RU: 'Русский', en_GB: 'Russian', direction: LanguageDirection.LTR },
  sk_SK: { sk_SK: 'Slovenčina', en_GB: 'Slovak', direction: LanguageDirection.LTR },
  sl_SI: { sl_SI: 'Slovenščina', en_GB: 'Slovenian', direction: LanguageDirection.LTR },
  sr_RS: { sr_RS: 'Српски / Srpski', en_GB: 'Serbian', direction: LanguageDirection.LTR },
  sv_SE: { sv_SE: 'Svenska', en_GB: 'Swedish', direction: LanguageDirection.LTR },
  th_TH: { th_TH: 'ไทย', en_GB: 'Thai', direction: LanguageDirection.LTR },
  tl_PH: { tl_PH: 'ᜆᜄᜎᜓᜄ᜔', en_GB: 'Tagalog', direction: LanguageDirection.LTR },
  tr_TR: { tr_TR: 'Türkçe', en_GB: 'Turkish', direction: LanguageDirection.LTR },
  uk_UA: { uk_UA: 'Українська', en_GB: 'Ukrainian', direction: LanguageDirection.LTR },
  vi_VN: { vi_VN: 'Tiếng Việt', en_GB: 'Vietnamese', direction: LanguageDirection.LTR },
  zh_CN: { zh_CN: '中文 (中国大陆)', en_GB: 'Chinese (PRC)', direction: LanguageDirection.LTR },
  zh_TW: { zh_TW: '中文 (台灣)', en_GB: 'Chinese (Taiwan)', direction: LanguageDirection.LTR },
};

/**
 * The lookups below read the names through this object, not through the constant.
 */
export const i18nLanguages = { primaryDialects, languageNames };

/**
 * The keys match those of `LanguageDirection`, but the values are physical sides, as a text
 * alignment needs.
 */
export const LanguageAlignments = { LTR: 'left', RTL: 'right' } as const;
export type LanguageAlignment = ValueOf<typeof LanguageAlignments>;

/** Converts "en_US" to the "en-US" of headers and preferences, or back with '-' and '_'. */
export const formatLanguage = (key = '', from = '_', to = '-') => key.replace(from, () => to);

/**
 * Compares what stands before the first underscore, so "en" equals "en_US" and "pt_BR" differs
 * from "es_BR". A hyphenated key is not split: "en-US" does not match "en_GB", so convert it
 * first. Two omitted keys count as the same.
 */
export const isSameLanguage = (first = '', second = '') =>
  first.split('_')[0] === second.split('_')[0];

/** The key of a language in `languageNames`, which falls back to the bare language. */
export const getTrueSecondaryKey = (key: string) =>
  Object.hasOwn(i18nLanguages.languageNames, key) ? key : key.slice(0, 2);

/**
 * "he_IL" is an exact key with the direction RTL and gives 'right'. "ar_SA" is not a key, so it
 * shortens to "ar" and also gives 'right'.
 */
export function getLanguageAlignment(key: string): LanguageAlignment {
  // Undefined when neither the full key nor its first two letters have an entry; the comparison
  // below then fails and the result is 'left'.
  const name = i18nLanguages.languageNames[getTrueSecondaryKey(key)];
  return name?.direction === LanguageDirection.RTL
    ? LanguageAlignments.RTL
    : LanguageAlignments.LTR;
}
