import { http } from '@/services/dependencyManager';
import * as s from '@/utils/schema';
import { parseBody } from './responseBody';

const textsSchema = s.object({
  /** The locale to fall back to. */
  defaultLocale: s.optional(s.object({ language: s.optionalString, region: s.optionalString })),
  /** The text of each key, by locale, as in "en_US". */
  translations: s.record(s.record(s.string)),
});
export type Texts = s.Infer<typeof textsSchema>;

export const TextApi = {
  get: (keys: string[]) => parseBody(textsSchema, http().post('/texts', { body: keys }), 'texts'),
};
