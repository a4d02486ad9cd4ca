import { hasLabel } from './labels';

export type ErrorContext =
  'authentication' | 'socialAuthentication' | 'register' | 'resetPassword' | 'navigation';

/** Label keys by context, then by response status. */
export const ERROR_LABELS: Readonly<Record<ErrorContext, Readonly<Record<string, string>>>> = {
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

interface ErrorRecord {
  status?: unknown;
  code?: unknown;
  message?: unknown;
  messages?: unknown;
}

/** The label that tells the user of an error: what the server names, else what the status means. */
export function getErrorLabel(error?: unknown, context?: ErrorContext): string {
  const { status, code, message, messages }: ErrorRecord = Object(error);
  const named = [message, toCamelCase(message), ...(Array.isArray(messages) ? messages : []), code];
  return (
    named.map(asText).find(hasLabel) ??
    labelInContext(context, code) ??
    labelInContext(context, status) ??
    'sorrySomethingWentWrong'
  );
}

const asText = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : '';

function labelInContext(context: ErrorContext | undefined, code: unknown) {
  const labels = context && ERROR_LABELS[context];
  return labels && Object.hasOwn(labels, asText(code)) ? labels[asText(code)] : undefined;
}

/** "Invalid token" and "INVALID_TOKEN" become "invalidToken". */
const toCamelCase = (message: unknown) =>
  asText(message)
    .replace(/(\p{Ll})(\p{Lu})/gu, '$1 $2')
    .toLowerCase()
    .split(/[^\p{L}\p{N}]+/u)
    .filter(Boolean)
    .map((word, index) => (index === 0 ? word : word.charAt(0).toUpperCase() + word.slice(1)))
    .join('');
