import { DependencyManager } from '@/services/dependencyManager/DependencyManager';
import { isSameLanguage } from './languages';

const realmLanguages = () => DependencyManager.getRealmData()?.languages ?? [];

export const getDefaultRealmLanguage = () => realmLanguages()[0];

/** The first of the realm's languages that is the same but for the region: "es_ES" may find es/MX. */
export const isSupportedLanguage = (key: string) =>
  realmLanguages().find(({ language, region }) => isSameLanguage(`${language}_${region}`, key));
