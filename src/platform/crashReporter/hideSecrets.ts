const HIDDEN = '[hidden]';
const SECRET = 'token|jwt|secret|password|authorization|cookie|api-?key';

const secretName = new RegExp(SECRET, 'i');
const secretsInText: [RegExp, string][] = [
  [/\bBearer\s+[\w.~+/=-]+/gi, `Bearer ${HIDDEN}`],
  [/\beyJ[\w-]+\.[\w-]+\.[\w-]*/g, HIDDEN],
  // In an address (name=value) and in serialised JSON ("name":"value").
  [new RegExp(`([?&#][^=&#\\s]*(?:${SECRET})[^=&#\\s]*=)[^&#\\s"]+`, 'gi'), `$1${HIDDEN}`],
  [new RegExp(`("[^"]*(?:${SECRET})[^"]*"\\s*:\\s*")[^"\\s]+(?=")`, 'gi'), `$1${HIDDEN}`],
];

const cleanText = (text: string) =>
  secretsInText.reduce((cleaned, [secret, cover]) => cleaned.replace(secret, cover), text);

/** Secrets have no blanks; notes about them such as "HAS TOKEN" may stay. */
const cleanMember = (name: string, text: string) =>
  secretName.test(name) && /^\S+$/.test(text) ? HIDDEN : cleanText(text);

const isPlain = (value: unknown): value is object =>
  Array.isArray(value) ||
  (typeof value === 'object' &&
    value !== null &&
    [Object.prototype, null].includes(Object.getPrototypeOf(value)));

/** Covers whatever a report holds that could sign somebody in. What it was made of stays as it is. */
export function hideSecrets<T extends object>(report: T): T {
  // An object can hold itself.
  const copies = new Map<object, object>();

  const clean = <Part extends object>(copy: Part) => {
    for (const [name, value] of Object.entries(copy)) {
      if (typeof value === 'string') Reflect.set(copy, name, cleanMember(name, value));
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
