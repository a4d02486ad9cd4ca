import { createContext, memo, type ReactNode, useContext, useEffect, useLayoutEffect } from 'react';
import { loadFont } from '@/platform/fonts';
import { DependencyManager } from '@/services/dependencyManager';
import { useAppSelector } from '@/store/hooks';

const Context = createContext(DependencyManager.getRealmData());

/** Provides the realm data and loads the realm's fonts for the selected language. */
const Provider = memo(function RealmProvider({ children }: { children: ReactNode }) {
  const languageKey = useAppSelector(state => state.services.language.setLanguage);
  // The first splash screen renders before the realm has loaded.
  const isRealmLoading = useAppSelector(state => state.data.profile.dependencyManagerIsLoading);

  // A layout effect starts loading the fonts before the first paint.
  useLayoutEffect(() => {
    if (!isRealmLoading) loadFonts();
  }, [isRealmLoading]);

  useEffect(() => {
    const [language = '', region = ''] = languageKey.split('_');
    DependencyManager.updateRealmFonts(language, region).then(loadFonts);
  }, [languageKey]);

  return <Context value={DependencyManager.getRealmData()}>{children}</Context>;
});

export const RealmContext = { Provider, Context, Consumer: Context.Consumer };

/** Returns the realm data, which is always available inside a screen. */
export function useRealm() {
  const realm = useContext(Context);
  if (!realm)
    throw new Error('useRealm() must be used inside a screen, after the realm has loaded');
  return realm;
}

const loaded = new Set<string>();

/** Loads the realm's fonts; text falls back to the system font when one fails. */
function loadFonts() {
  const fonts = DependencyManager.getRealmData()?.theme.fonts;
  if (!fonts) return;
  const files = [
    [fonts.primaryName, fonts.primaryUrl],
    [fonts.secondaryName, fonts.secondaryUrl],
    [fonts.secondaryBoldName, fonts.secondaryBoldUrl],
    [fonts.tertiaryName, fonts.tertiaryUrl],
  ] as const;
  for (const [name, url] of files) {
    if (!name || !url || loaded.has(name)) continue;
    loaded.add(name);
    loadFont(name, url).catch(() => loaded.delete(name));
  }
}
