/*
 * Builds read-only text rows in the order of the field table, then drops those without a value.
 * The e-mail row stays even for an empty profile, because it falls back to the id and then to a
 * dash.
 */
import type { UserProfile } from '@/api/account';
import { TestIDs } from '@/config/testIDs';
import { getLabel } from '@/services/translations';
import { PreferenceItemType, type PreferenceRow } from '../rows';

/**
 * `as const` keeps the keys literal, which lets `profile[key]` and `profile.name?.[key]`
 * type-check.
 */
const FIELDS = [
  ['firstName', TestIDs.FIRST_NAME_READ_ONLY_FIELD],
  ['lastName', TestIDs.LAST_NAME_READ_ONLY_FIELD],
  ['fullName', TestIDs.FULL_NAME_READ_ONLY_FIELD],
  ['email', TestIDs.EMAIL_READ_ONLY_FIELD],
] as const;

/** The names that the profile has, and the e-mail address. */
export const getProfileRows = (profile: Partial<UserProfile>): PreferenceRow[] =>
  FIELDS.map(([key, testID]) => ({
    key,
    type: PreferenceItemType.TEXT,
    title: getLabel(key),
    value:
      key === 'email'
        ? profile.contactEmail || profile.id || '-'
        : profile[key] || profile.name?.[key],
    testID,
  })).filter(({ value }) => value);
