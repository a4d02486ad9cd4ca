/*
 * Maps a field's name to the autofill hint for its text input, with a switch for forms that set a
 * new password.
 */
import type { TextInputProps } from 'react-native';

type Hint = TextInputProps['autoComplete'];

/** By field name, in both sign-in generations. */
const HINTS: Record<string, Hint> = {
  confirmPassword: 'new-password',
  email: 'email',
  firstName: 'given-name',
  fullName: 'name',
  id: 'email',
  lastName: 'family-name',
  line1: 'address-line1',
  password: 'current-password',
  passwordConfirm: 'new-password',
  phoneNumber: 'tel-national',
  postalCode: 'postal-code',
  preferredName: 'nickname',
  secret: 'current-password',
};

/**
 * Unlisted names turn autofill off. The flag affects just the current-password hints: `password`
 * with true gives "new-password", while `email` stays "email".
 */
export function getAutofillHint(fieldName: string, isNewPassword: boolean): Hint {
  const hint = HINTS[fieldName] ?? 'off';
  return hint === 'current-password' && isNewPassword ? 'new-password' : hint;
}
