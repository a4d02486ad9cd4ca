/*
 * Turns an error of unknown shape into a label key. Keys that the error itself carries are looked
 * up first through `hasServerLabel`; the `ERROR_LABELS` table is read only when none of them has a
 * label.
 */
import { capitalise } from '@/services/utilities/strings';
import type { LabelKey } from './en_US';
import { hasServerLabel } from './labels';

export type ErrorContext =
  'authentication' | 'socialAuthentication' | 'register' | 'resetPassword' | 'navigation';

/** Label keys by context, then by response status. */
export const ERROR_LABELS: Readonly<Record<ErrorContext, Readonly<Record<string, LabelKey>>>> = {
  authentication: {
    400: 'failedAuthentication',
    404: 'failedAuthentication',
    504: 'gatewayTimeout',
  },
  register: { 409: 'validEmailRequired' },
  socialAuthentication: {
    400: 'failedAuthentication',
    404: 'failedAuthentication',
    409: 'accountAlreadyLinked',
  },
  resetPassword: {},
  navigation: {},
};

interface ErrorFields {
  status?: unknown;
  code?: unknown;
  message?: unknown;
  messages?: unknown;
}

/** Returns a key for `getServerLabel`: the one that the error names, else the one for its status. */
export function getErrorLabel(error?: unknown, context?: ErrorContext): string {
  // Object() turns null and undefined into an empty object, so the destructuring cannot throw on
  // them.
  const { status, code, message, messages }: ErrorFields = Object(error);
  // The order sets the priority: `{ message: 'invalidToken', code: 'ok' }` gives 'invalidToken',
  // because the message is tried before the code.
  const named = [message, toCamelCase(message), ...(Array.isArray(messages) ? messages : []), code];
  return (
    named.map(asString).find(hasServerLabel) ??
    labelInContext(context, code) ??
    labelInContext(context, status) ??
    'sorrySomethingWentWrong'
  );
}

const asString = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : '';

/**
 * Looks up own keys only, so a code of 'toString' finds nothing. The number 409 and the string
 * '409' reach the same entry.
 */
function labelInContext(context: ErrorContext | undefined, code: unknown) {
  const labels = context && ERROR_LABELS[context];
  return labels && Object.hasOwn(labels, asString(code)) ? labels[asString(code)] : undefined;
}

/** "Invalid token" and "INVALID_TOKEN" become "invalidToken". */
const toCamelCase = (message: unknown) =>
  asString(message)
    .replace(/(\p{Ll})(\p{Lu})/gu, '$1 $2')
    .toLowerCase()
    .split(/[^\p{L}\p{N}]+/u)
    .filter(Boolean)
    .map((word, index) => (index === 0 ? word : capitalise(word)))
    .join('');
