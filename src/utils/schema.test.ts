/*
 * Tests which bad values a schema drops, replaces or rejects, and how the error and the JSON
 * helper report a rejection.
 */
import * as s from './schema';

interface Item {
  id: number;
  title?: string;
  size: 'S' | 'L';
}

const item: s.Schema<Item> = s.object({
  id: s.number,
  title: s.optional(s.string),
  size: s.withDefault(s.oneOf(['S', 'L']), 'S'),
});

test.each([
  ['keeps fields that it does not list', { id: 1, size: 'L', x: 2 }, { id: 1, size: 'L', x: 2 }],
  ['drops a bad optional field', { id: 1, title: 7, size: 'L' }, { id: 1, size: 'L' }],
  ['replaces a bad field by its default', { id: 1, title: null, size: 3 }, { id: 1, size: 'S' }],
  ['rejects a bad required field', { id: Number.NaN }, undefined],
  ['rejects an array', [], undefined],
])('an object schema %s', (_, value, expected) => {
  // The strict comparison requires a dropped field to be deleted: a `title` left as undefined
  // would fail.
  expect(s.tryParse(item, value)).toStrictEqual(expected);
});

test('lists and records drop bad entries and keep their neighbours', () => {
  expect(s.tryParse(s.array(s.number), [1, null, '2', 3])).toEqual([1, 3]);
  expect(s.tryParse(s.record(s.string), { a: 'A', b: 7 })).toEqual({ a: 'A' });
});

test('the error names the path of the bad field, but not its value', () => {
  // Each enclosing object puts its key in front, so `.id` becomes `.item.id` behind the subject
  // `page`.
  expect(() => s.parse(s.object({ item }), { item: { id: 'secret' } }, 'page')).toThrow(
    new s.SchemaError('Invalid page.item.id: expected a number'),
  );
});

// The first is not a string, the second does not parse, and the third has a string where the
// required `id` must be a number.
test.each([null, '{', '{"id":"1"}'])('the stored JSON %p is ignored', json => {
  expect(s.tryParseJson(item, json)).toBeUndefined();
});
