/**
 * Runtime checks for data from outside the app: responses, realtime messages and stored copies.
 *
 * Validation is tolerant, so that one bad value costs as little as possible: a list drops a
 * malformed item, an optional field becomes absent, and only a bad required field rejects its object.
 *
 *   const menuItemSchema = s.object({ title: s.string, icon: s.optional(s.string) });
 *   export type MenuItem = s.Infer<typeof menuItemSchema>;
 *   const items = s.parse(s.array(menuItemSchema), body, 'menu');
 */
import { isObject } from './isObject';

export type Schema<T> = (value: unknown) => T | Invalid;
export type Infer<S> = S extends (value: unknown) => infer T ? Exclude<T, Invalid> : never;

/** Returned rather than thrown: most failures are recovered, and a stack trace for each is slow. */
class Invalid {
  constructor(
    private readonly expected: string,
    private readonly path = '',
  ) {}

  under(key: string) {
    return new Invalid(this.expected, `.${key}${this.path}`);
  }

  /** Names the path only, since the value may be a secret. */
  describe(subject: string) {
    return `Invalid ${subject}${this.path}: expected ${this.expected}`;
  }
}

export class SchemaError extends Error {
  override name = 'SchemaError';
}

/** Returns the valid part of the value, or throws a `SchemaError` that names the bad field. */
export function parse<T>(schema: Schema<T>, value: unknown, subject: string): T {
  const result = schema(value);
  if (result instanceof Invalid) throw new SchemaError(result.describe(subject));
  return result;
}

/** Like `parse`, but returns undefined for an invalid value. */
export function tryParse<T>(schema: Schema<T>, value: unknown): T | undefined {
  const result = schema(value);
  return result instanceof Invalid ? undefined : result;
}

/** For stored copies and messages. Returns undefined for missing, broken or invalid JSON. */
export function tryParseJson<T>(schema: Schema<T>, json: unknown): T | undefined {
  if (typeof json !== 'string') return undefined;
  try {
    return tryParse(schema, JSON.parse(json));
  } catch {
    return undefined;
  }
}

/** A schema from a type guard. */
export function guard<T>(expected: string, is: (value: unknown) => value is T): Schema<T> {
  const invalid = new Invalid(expected);
  return value => (is(value) ? value : invalid);
}

export const string = guard('a string', value => typeof value === 'string');
export const boolean = guard('a boolean', value => typeof value === 'boolean');
export const number = guard('a number', (value): value is number => Number.isFinite(value));
export const anyObject = guard('an object', isObject);
export const unknown: Schema<unknown> = value => value;

/** One of the listed values, or of the values of an enum table. */
export function oneOf<const T>(values: readonly T[] | Record<string, T>): Schema<T> {
  const allowed: unknown[] = Object.values(values);
  return guard(`one of ${allowed.join(', ')}`, (value): value is T => allowed.includes(value));
}

export const either =
  <A, B>(first: Schema<A>, second: Schema<B>): Schema<A | B> =>
  value => {
    const result = first(value);
    return result instanceof Invalid ? second(value) : result;
  };

/** A missing or invalid value becomes the fallback. */
export const withDefault = <T, const D = T>(schema: Schema<T>, fallback: D): Schema<T | D> =>
  either(schema, () => fallback);

/** A missing or invalid object counts as one without fields. */
export const orEmpty = <T>(schema: Schema<T>): Schema<T> => either(schema, () => schema({}));

/** A missing or invalid value, null included, becomes undefined. */
export const optional = <T>(schema: Schema<T>) => withDefault(schema, undefined);

/** A missing or invalid value becomes null. */
export const nullable = <T>(schema: Schema<T>) => withDefault(schema, null);

/** For partial updates: null clears the stored value, and a missing or invalid one keeps it. */
export const clearable = <T>(schema: Schema<T>) => optional(either(oneOf([null]), schema));

export const optionalString = optional(string);
export const optionalNumber = optional(number);
export const optionalBoolean = optional(boolean);
export const stringOrEmpty = withDefault(string, '');
export const numberOrZero = withDefault(number, 0);
export const numberOrString = either(number, string);

/** Accepts any string, because the backend adds enum values that older app versions must ignore. */
export const openEnum = <T extends string>() =>
  guard('a string', (value): value is T => typeof value === 'string');
export const optionalEnum = <T extends string | undefined>() =>
  optional(openEnum<NonNullable<T>>());

/** Converts a valid value. */
export const map =
  <T, U>(schema: Schema<T>, convert: (value: T) => U): Schema<U> =>
  value => {
    const result = schema(value);
    return result instanceof Invalid ? result : convert(result);
  };

/** Drops invalid items and keeps their neighbours. */
export const array = <T>(item: Schema<T>): Schema<T[]> =>
  map(guard('an array', Array.isArray), values =>
    values.map(value => item(value)).filter((result): result is T => !(result instanceof Invalid)),
  );

export const arrayOrEmpty = <T>(item: Schema<T>): Schema<T[]> => either(array(item), () => []);

/** An object with arbitrary keys. Drops invalid entries. */
export const record = <T>(entry: Schema<T>): Schema<Record<string, T>> =>
  map(anyObject, values =>
    Object.fromEntries(
      Object.entries(values)
        .map(([key, value]) => [key, entry(value)] as const)
        .filter((pair): pair is [string, T] => !(pair[1] instanceof Invalid)),
    ),
  );

type Shape = Record<string, Schema<unknown>>;
type OptionalKeys<S extends Shape> = {
  [Key in keyof S]: undefined extends Infer<S[Key]> ? Key : never;
}[keyof S];
export type ObjectOf<S extends Shape> = {
  [Key in Exclude<keyof S, OptionalKeys<S>>]: Infer<S[Key]>;
} & {
  [Key in OptionalKeys<S>]?: Infer<S[Key]>;
};

/** Checks the listed fields. Other fields pass through, because peers may rely on them. */
export function object<S extends Shape>(shape: S): Schema<ObjectOf<S>>;
export function object(shape: Shape): Schema<unknown> {
  const fields = new Map(Object.entries(shape));
  let requiredKeys: string[] | undefined;
  return value => {
    const source = anyObject(value);
    if (source instanceof Invalid) return source;
    // Absent optional fields are skipped, since a catalogue item has few of its many fields.
    requiredKeys ??= Object.keys(shape).filter(key => shape[key]?.(undefined) !== undefined);
    const result = { ...source };
    for (const key of requiredKeys) result[key] = source[key];
    for (const key in result) {
      const field = fields.get(key);
      if (!field) continue;
      const checked = field(result[key]);
      if (checked instanceof Invalid) return checked.under(key);
      if (checked === undefined) delete result[key];
      else result[key] = checked;
    }
    return result;
  };
}
