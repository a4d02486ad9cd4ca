import { ApiDependencyManager } from '../services/dependencyManager';

export interface Texts {
  /** The locale to fall back to. */
  defaultLocale?: { language?: string; region?: string };
  /** The text of each key, by locale, as in "en_US". */
  translations: Record<string, Record<string, string>>;
}

export const TextApi = {
  async get(keys: string[]) {
    const { httpService } = ApiDependencyManager.instance;
    return (await httpService.post<Texts>('/texts', { body: keys })).parsedData;
  },
};
