import { createHmac, timingSafeEqual } from 'node:crypto';

const encode = (part: object) => Buffer.from(JSON.stringify(part)).toString('base64url');
const signature = (text: string, secret: string) =>
  createHmac('sha256', secret).update(text).digest();

export function signToken(claims: object, secret: string) {
  const text = `${encode({ alg: 'HS256', typ: 'JWT' })}.${encode(claims)}`;
  return `${text}.${signature(text, secret).toString('base64url')}`;
}

/** The claims of a token that carries this secret's signature and has not expired. */
export function readToken(token: string, secret: string): Record<string, unknown> | null {
  const [header, body, given] = token.split('.');
  if (!header || !body || !given) return null;
  const expected = signature(`${header}.${body}`, secret);
  const actual = Buffer.from(given, 'base64url');
  if (actual.length !== expected.length || !timingSafeEqual(actual, expected)) return null;
  const claims = JSON.parse(Buffer.from(body, 'base64url').toString());
  return claims.exp === undefined || claims.exp * 1000 > Date.now() ? claims : null;
}
