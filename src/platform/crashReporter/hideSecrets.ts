import { stripUrlQueries } from '@/utils/stripUrlQueries';

const HIDDEN = '[hidden]';
const SECRET = 'token|jwt|secret|password|authorization|cookie|api-?key';

const secretName = new RegExp(SECRET, 'i');
const secretPatterns: [RegExp, string][] = [
  [/\bBearer\s+[\w.~+/=-]+/gi, `Bearer ${HIDDEN}`],
  [/\beyJ[\w-]+\.[\w-]+\.[\w-]*/g, HIDDEN],
  // These match query strings (name=value) and serialised JSON ("name":"value").
  [new RegExp(`([?&#][^=&#\\s]*(?:${SECRET})[^=&#\\s]*=)[^&#\\s"]+`, 'gi'), `$1${HIDDEN}`],
  [new RegExp(`("[^"]*(?:${SECRET})[^"]*"\\s*:\\s*")[^"\\s]+(?=")`, 'gi'), `$1${HIDDEN}`],
];

type CleanText = (text: string) => string;

const maskSecrets: CleanText = text =>
  secretPatterns.reduce((cleaned, [secret, mask]) => cleaned.replace(secret, mask), text);

/** Secrets contain no whitespace, so "HAS TOKEN" is kept, as is an already masked "abcd****". */
const isSecret = (name: string, text: string) =>
  secretName.test(name) && /^(?!.{0,4}\*{4}$)\S+$/.test(text);

const isPlain = (value: unknown): value is object =>
  Array.isArray(value) ||
  (typeof value === 'object' &&
    value !== null &&
    [Object.prototype, null].includes(Object.getPrototypeOf(value)));

function cleanCopyOf<T extends object>(report: T, cleanText: CleanText): T {
  // Copies are remembered because a report can contain circular references.
  const copies = new Map<object, object>();

  const clean = <Part extends object>(copy: Part) => {
    for (const [name, value] of Object.entries(copy)) {
      if (typeof value === 'string')
        Reflect.set(copy, name, isSecret(name, value) ? HIDDEN : cleanText(value));
      else if (isPlain(value)) Reflect.set(copy, name, copies.get(value) ?? cleanCopy(value));
    }
    return copy;
  };
  const cleanCopy = (value: object) => {
    const copy = Array.isArray(value) ? [...value] : { ...value };
    copies.set(value, copy);
    return clean(copy);
  };

  return clean({ ...report });
}

/** Returns a copy of the report with all credentials masked. */
export const hideSecrets = <T extends object>(report: T) => cleanCopyOf(report, maskSecrets);

/** Breadcrumbs list the app's requests, and a stream's URL is signed in its query. */
export const cleanBreadcrumb = <T extends object>(breadcrumb: T) =>
  cleanCopyOf(breadcrumb, text => maskSecrets(stripUrlQueries(text)));
