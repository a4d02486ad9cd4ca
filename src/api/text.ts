import { http } from '@/services/dependencyManager';
import * as s from '@/utils/schema';
import { parseBody } from './responseBody';

export interface Texts {
  /** The locale to fall back to. */
  defaultLocale?: { language?: string; region?: string };
  /** The text of each key, by locale, as in "en_US". */
  translations: Record<string, Record<string, string>>;
}

const textsSchema: s.Schema<Texts> = s.object({
  defaultLocale: s.optional(
    s.object({ language: s.optional(s.string), region: s.optional(s.string) }),
  ),
  translations: s.record(s.record(s.string)),
});

export const TextApi = {
  get: (keys: string[]) => parseBody(textsSchema, http().post('/texts', { body: keys }), 'texts'),
};
