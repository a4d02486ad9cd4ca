import { DependencyManager } from '@/services/dependencyManager/DependencyManager';
import { isSameLanguage } from './languages';

const getRealmLanguages = () => DependencyManager.getRealmData()?.languages ?? [];

export const getDefaultRealmLanguage = () => getRealmLanguages()[0];

/** Finds the first realm language that matches regardless of region: "es_ES" can find es/MX. */
export const isSupportedLanguage = (key: string) =>
  getRealmLanguages().find(({ language, region }) => isSameLanguage(`${language}_${region}`, key));
