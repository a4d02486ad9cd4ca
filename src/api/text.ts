import { http } from '@/services/dependencyManager';
import { getBody } from './responseBody';

export interface Texts {
  /** The locale to fall back to. */
  defaultLocale?: { language?: string; region?: string };
  /** The text of each key, by locale, as in "en_US". */
  translations: Record<string, Record<string, string>>;
}

export const TextApi = {
  get: (keys: string[]) => getBody(http().post<Texts>('/texts', { body: keys })),
};
