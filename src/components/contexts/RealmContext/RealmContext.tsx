import { createContext, memo, type ReactNode, useContext, useEffect, useLayoutEffect } from 'react';
import { DependencyManager } from '@/services/dependencyManager';
import { useAppSelector } from '@/store/hooks';
import { loadFonts } from './loadFonts';

const Context = createContext(DependencyManager.getRealmData());

/** Hands down the realm's data and keeps its fonts those of the selected language. */
const Provider = memo(function RealmProvider({ children }: { children: ReactNode }) {
  const languageKey = useAppSelector(state => state.services.language.setLanguage);
  // The first splash stands before the realm is known.
  const isUnknown = useAppSelector(state => state.data.profile.dependencyManagerIsLoading);

  // Before the first text is seen.
  useLayoutEffect(() => {
    if (!isUnknown) loadFonts();
  }, [isUnknown]);

  useEffect(() => {
    const [language = '', region = ''] = languageKey.split('_');
    DependencyManager.updateRealmFonts(language, region).then(loadFonts);
  }, [languageKey]);

  return <Context value={DependencyManager.getRealmData()}>{children}</Context>;
});

export const RealmContext = { Provider, Context, Consumer: Context.Consumer };

/** The realm's data inside a screen, where there always is some. */
export function useRealm() {
  const realm = useContext(Context);
  if (!realm) throw new Error('The realm is asked for outside of a screen');
  return realm;
}
