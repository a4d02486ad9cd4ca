import type { RealmLanguage } from '@/config/realm';
import { DependencyManager } from '@/services/dependencyManager/DependencyManager';
import { isSameLanguage } from './languages';

const getRealmLanguages = () => DependencyManager.getRealmData()?.languages ?? [];

export const getDefaultRealmLanguage = () => getRealmLanguages()[0];

const toKey = ({ language, region }: RealmLanguage) => `${language}_${region}`;

/** Finds the first realm language that matches regardless of region: "es_ES" can find es/MX. */
export const isSupportedLanguage = (key: string) =>
  getRealmLanguages().find(entry => isSameLanguage(toKey(entry), key));

/** Prefers the exact region, or a user's choice between two would not survive a restart. */
export const findRealmLanguage = (key: string) =>
  getRealmLanguages().find(entry => toKey(entry) === key) ?? isSupportedLanguage(key);
