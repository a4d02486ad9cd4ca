/*
 * Holds the translated texts by locale and key, together with the progress of their fetch. A
 * request names keys, the watcher answers with texts or a failure, and the reducer merges new
 * texts into the stored ones. `getTextByKey` then reads from the merged result.
 */
import type { Texts } from '@/api/text';
import { type ActionOf, createAction } from '@/store/createAction';
import type { RootState } from '@/store/slices';

export interface TextState extends Texts {
  isFetching: boolean;
  error: boolean;
}

export const TextActionTypes = {
  FETCH_REQUEST: '[Text] FETCH_REQUEST',
  FETCH_SUCCESS: '[Text] FETCH_SUCCESS',
  FETCH_FAILURE: '[Text] FETCH_FAILURE',
} as const;

export const TextActions = {
  fetchRequest: (keys: string[]) => createAction(TextActionTypes.FETCH_REQUEST, keys),
  fetchSuccess: (texts: Texts) => createAction(TextActionTypes.FETCH_SUCCESS, texts),
  fetchFailure: () => createAction(TextActionTypes.FETCH_FAILURE),
};
export type TextAction = ActionOf<typeof TextActions>;

/** Fetched texts replace stored ones of the same locale and key. */
function mergeTranslations(
  stored: Texts['translations'],
  fetched: Texts['translations'],
): Texts['translations'] {
  // Copying the outer object here and each locale below leaves the stored state untouched.
  const merged = { ...stored };
  for (const [locale, texts] of Object.entries(fetched)) {
    // Spreading undefined adds nothing, so a new locale needs no special case. For a known one,
    // stored `imprint` and fetched `terms` are both kept.
    merged[locale] = { ...merged[locale], ...texts };
  }
  return merged;
}

const initialState: TextState = { translations: {}, isFetching: false, error: false };

export function textReducer(state = initialState, action: TextAction): TextState {
  switch (action.type) {
    case TextActionTypes.FETCH_REQUEST:
      return { ...state, isFetching: true, error: false };
    case TextActionTypes.FETCH_SUCCESS:
      return {
        defaultLocale: action.payload.defaultLocale,
        translations: mergeTranslations(state.translations, action.payload.translations),
        isFetching: false,
        error: false,
      };
    case TextActionTypes.FETCH_FAILURE:
      return { ...state, isFetching: false, error: true };
    default:
      return state;
  }
}

const getState = (state: RootState) => state.text;

/** The text for a locale such as "en_US", else that of the default locale, else ''. */
function getTextByKey(state: RootState, locale: string, key: string) {
  const { translations, defaultLocale } = getState(state);
  // Without a default locale this becomes "undefined_undefined", which finds no texts, so the
  // lookup ends in ''.
  const fallback = `${defaultLocale?.language}_${defaultLocale?.region}`;
  // With `??` an empty text counts as found, where `||` would go on to the default locale.
  return translations[locale]?.[key] ?? translations[fallback]?.[key] ?? '';
}

export const TextSelector = { getState, getTextByKey, makeGetState: () => getState };
