/*
 * Tests the values that `mergeDeep` produces, its handling of keys that reach a prototype, and the
 * references that `keepUnchanged` preserves.
 */
import { keepUnchanged, mergeDeep } from './merge';

test.each<[string, unknown, unknown, unknown]>([
  ['an absent field keeps', { a: 1, b: 2 }, { a: 3, b: undefined }, { a: 3, b: 2 }],
  ['null replaces', { a: { b: 1 } }, { a: null }, { a: null }],
  ['an object replaces a plain value', { a: 1 }, { a: { b: 2 } }, { a: { b: 2 } }],
  ['arrays merge by position', [{ a: 1, b: 1 }, 2, 3], [{ a: 9 }, 8], [{ a: 9, b: 1 }, 8, 3]],
])('mergeDeep: %s', (_rule, stored, update, expected) => {
  // The strict comparison also tells an absent field from one that is undefined.
  expect(mergeDeep(stored, update)).toStrictEqual(expected);
});

test('mergeDeep skips the keys that reach a prototype, at any depth', () => {
  const unsafe = '"__proto__":{"isAdmin":true},"constructor":{"prototype":{"isAdmin":true}}';
  // `JSON.parse` is needed here: it creates `__proto__` as an own key, whereas an object literal
  // would set the prototype.
  const merged = mergeDeep({}, JSON.parse(`{${unsafe},"list":[{${unsafe},"prototype":1}]}`));

  expect(JSON.stringify(merged)).toBe('{"list":[{}]}');
  expect(merged).not.toHaveProperty('isAdmin');
  expect({}).not.toHaveProperty('isAdmin');
});

test('keepUnchanged returns the next value, with the previous references for its equal parts', () => {
  const previous: Record<string, object> = {
    rows: [{ id: 1 }, { id: 2 }],
    same: { a: [1] },
    gone: {},
  };
  const next = { rows: [{ id: 1 }], same: { a: [1] } };
  // `rows` is shorter and `gone` is missing, so both `rows` and the result are new objects, while
  // `same` and the first row are equal and keep their references.
  const result = keepUnchanged(previous, next);

  expect(result).toStrictEqual(next);
  expect(result.same).toBe(previous.same);
  expect(Object(result.rows)[0]).toBe(Object(previous.rows)[0]);
  expect(keepUnchanged(previous, JSON.parse(JSON.stringify(previous)))).toBe(previous);
});
