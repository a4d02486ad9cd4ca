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

const maskString = (text: string) =>
  secretPatterns.reduce((cleaned, [secret, mask]) => cleaned.replace(secret, mask), text);

/** Secrets contain no whitespace, so "HAS TOKEN" is kept, as is an already masked "abcd****". */
const maskProperty = (name: string, text: string) =>
  secretName.test(name) && /^(?!.{0,4}\*{4}$)\S+$/.test(text) ? HIDDEN : maskString(text);

const isPlain = (value: unknown): value is object =>
  Array.isArray(value) ||
  (typeof value === 'object' &&
    value !== null &&
    [Object.prototype, null].includes(Object.getPrototypeOf(value)));

/** Returns a copy of the report with all credentials masked. */
export function hideSecrets<T extends object>(report: T): T {
  // Copies are remembered because a report can contain circular references.
  const copies = new Map<object, object>();

  const clean = <Part extends object>(copy: Part) => {
    for (const [name, value] of Object.entries(copy)) {
      if (typeof value === 'string') Reflect.set(copy, name, maskProperty(name, value));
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
