/*
 * Compares signatures with those of Node's own crypto module and passes malformed tokens to the
 * decoder.
 */
import { createHmac } from 'node:crypto';
import { jwt } from '.';

test('signs claims with HS256 and decodes them, non-ASCII characters included', async () => {
  // btoa alone would throw on the Japanese characters.
  const claims = { sub: 'u1', firstName: 'Zoë', lastName: '山田??>>' };
  const token = await jwt.sign(claims, 'development-secret');

  const [header = '', payload, signature] = token.split('.');
  expect(JSON.parse(Buffer.from(header, 'base64url').toString())).toMatchObject({ alg: 'HS256' });
  expect(signature).toBe(
    createHmac('sha256', 'development-secret').update(`${header}.${payload}`).digest('base64url'),
  );
  expect(jwt.decode(token)).toEqual(claims);
});

// The last three payloads are valid JSON but not claims: a number, null and an array.
test.each([
  '',
  'no token',
  'a.b.c',
  `a.${btoa('7')}.c`,
  `a.${btoa('null')}.c`,
  `a.${btoa('[]')}.c`,
])('"%s" decodes to null', text => expect(jwt.decode(text)).toBeNull());
