import { userPreferencesSchema, userProfileSchema } from '@/api/account';
import { authTokensSchema, sessionUserSchema } from '@/services/session';
import { LanguageAlignments } from '@/services/translations';
import type { RootState } from '@/store/slices';
import * as s from '@/utils/schema';

type Account = RootState['account'];
type Services = RootState['services'];

/** The part of each persisted slice that is restored. A missing field keeps its initial value. */
export interface StoredSlices {
  account: {
    userPreferences?: Pick<Account['userPreferences'], 'data'>;
    userProfile?: Pick<Account['userProfile'], 'data'>;
  };
  lab: Partial<RootState['lab']>;
  services: { [Key in 'language' | 'session' | 'xeo']?: Partial<Services[Key]> };
}

const labels = s.record(s.string);
const language = s.object({
  defaultLanguage: s.optionalString,
  deviceLanguage: s.optionalString,
  setLanguage: s.optionalString,
  languageAlignment: s.optional(s.oneOf(LanguageAlignments)),
  availableLanguages: s.optional(s.array(s.string)),
  allLanguages: s.optional(s.record(labels)),
  translations: s.optional(labels),
  languageSetByUser: s.optionalBoolean,
});

const session = s.object({
  cookiePolicyAgreed: s.optionalBoolean,
  tokens: s.optional(authTokensSchema),
  user: s.optional(sessionUserSchema),
});

export const storedSliceSchemas: { [Slice in keyof StoredSlices]: s.Schema<StoredSlices[Slice]> } =
  {
    account: s.object({
      userPreferences: s.optional(s.object({ data: userPreferencesSchema })),
      userProfile: s.optional(s.object({ data: userProfileSchema })),
    }),
    lab: s.object({
      D2G: s.optionalBoolean,
      enableLabs: s.optionalBoolean,
      enableMiniPlayer: s.optionalBoolean,
      enableShareplay: s.optionalBoolean,
      qiroMatchDay: s.optionalString,
      qiroStaging: s.optionalBoolean,
    } satisfies Record<keyof RootState['lab'], unknown>),
    services: s.object({
      language: s.optional(language),
      session: s.optional(session),
      xeo: s.optional(s.object({ xeoToken: s.nullable(s.string) })),
    }),
  };
