/*
 * Lists the realm's languages and switches the app to the one that the user confirms. Entries keep
 * the realm's own key, while presses and lookups use the form that getTrueSecondaryKey returns. A
 * press leads to a prompt, then to the splash screen and finally to the update in the store.
 * Alongside this, an effect watches the store's language error and raises an alert when a new one
 * appears.
 */
import { useEffect, useRef, useState } from 'react';
import { withScreenWrapper } from '@/components/shell/ScreenWrapper';
import type { RealmLanguage } from '@/config/realm';
import type { Screens } from '@/config/screens';
import { TestIDs } from '@/config/testIDs';
import { NavigationWrapper, type ScreenComponentProps, showSplashScreen } from '@/navigation';
import { alert } from '@/platform/alert';
import { showErrorAlert } from '@/services/alerts';
import { getLabel, getTrueSecondaryKey, i18nLanguages } from '@/services/translations';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { updateAppLanguage } from '@/store/language/actions';
import { ChoiceList } from './rows';

const SPLASH_DELAY = 2000;

const getNames = (key: string) => i18nLanguages.languageNames[getTrueSecondaryKey(key)];

/** The realm's languages that have a name, without duplicates. `secondaryKey` is the realm's key. */
export function formatLanguagesList(languages: Pick<RealmLanguage, 'language' | 'region'>[]) {
  // For example, language 'es' with region 'ES' becomes 'es_ES'. The set keeps the order in which
  // the keys first occur.
  const keys = new Set(languages.map(({ language, region }) => `${language}_${region}`));
  // Returning an empty array makes flatMap drop the entry, which is how languages without an en_GB
  // name are left out.
  return [...keys].flatMap(secondaryKey => {
    const englishName = getNames(secondaryKey)?.en_GB;
    return englishName ? { secondaryKey, englishName, name: getLanguageName(secondaryKey) } : [];
  });
}

/** The language's name in that language, or the key if it has none. */
export const getLanguageName = (key: string) => getNames(key)?.[getTrueSecondaryKey(key)] ?? key;

/** Capitalises each word and drops the region: "español (España)" becomes "Español". */
export function formatLanguageName(name: string) {
  const capitalised = name.replaceAll(/(^| )\S/g, start => start.toUpperCase());
  const bracket = capitalised.indexOf('(');
  // In "Español (España)" the bracket is at index 8, so slice(0, 7) also removes the space before
  // it. A name without a bracket, or starting with one, is returned whole.
  return bracket > 0 ? capitalised.slice(0, bracket - 1) : capitalised;
}

type Props = ScreenComponentProps<typeof Screens.LANGUAGES_PAGE>;

function Languages({ componentId, availableLanguages }: Props) {
  const dispatch = useAppDispatch();
  const selectedLanguage = useAppSelector(state => state.services.language.setLanguage);
  // Computed once per mount, so a later change to availableLanguages does not alter the open list.
  const [languages] = useState(() => formatLanguagesList(availableLanguages));
  useLabelsErrorAlert();

  async function setSelectedLanguage(key: string) {
    // The key arrives already converted, so each candidate is converted for the comparison; what
    // is dispatched is the realm's own key.
    const entry = languages.find(({ secondaryKey }) => getTrueSecondaryKey(secondaryKey) === key);
    if (!entry) return;
    // The update waits for this promise, so the language changes only after the splash screen call
    // has resolved.
    await showSplashScreen(false, SPLASH_DELAY);
    dispatch(
      updateAppLanguage({
        selectedLanguage: entry.secondaryKey,
        fetchMenu: true,
        fetchTranslations: true,
        updatePreferences: true,
      }),
    );
  }

  function promptLanguageChange(key: string) {
    // Choosing the current language just leaves the page, which is why the list keeps the selected
    // entry pressable.
    if (key === selectedLanguage) return NavigationWrapper.pop(componentId);
    alert(getLabel('confirmLanguageSelection'), undefined, [
      { text: getLabel('yes'), onPress: () => setSelectedLanguage(key) },
      { text: getLabel('no'), style: 'cancel' },
    ]);
  }

  return (
    <ChoiceList
      options={languages.map(({ secondaryKey, englishName, name }) => ({
        id: secondaryKey,
        label: englishName,
        description: name,
      }))}
      isSelected={id => id === selectedLanguage || getTrueSecondaryKey(id) === selectedLanguage}
      onPress={id => promptLanguageChange(getTrueSecondaryKey(id))}
      canPressSelected
    />
  );
}

/** Reports a failed request for labels, unless it failed before the page opened. */
function useLabelsErrorAlert() {
  const hasError = useAppSelector(state => state.services.language.error);
  // Starting from the error at mount keeps an old failure silent. Afterwards the ref holds the
  // previous value: going from no error to an error alerts, a lasting error does not, and a
  // cleared one can alert again.
  const hadError = useRef(hasError);
  useEffect(() => {
    if (hasError && !hadError.current) showErrorAlert('sorrySomethingWentWrong');
    hadError.current = hasError;
  }, [hasError]);
}

export const LanguagesPage = withScreenWrapper(Languages, { testID: TestIDs.LANGUAGES_SCREEN });
