/*
 * Signs claims as compact HS256 JSON Web Tokens and checks them by recomputing the HMAC over the
 * received header and body text.
 */
import { createHmac, timingSafeEqual } from 'node:crypto';

const encode = (part: object) => Buffer.from(JSON.stringify(part)).toString('base64url');
const signature = (data: string, secret: string) =>
  createHmac('sha256', secret).update(data).digest();

export function signToken(claims: object, secret: string) {
  const data = `${encode({ alg: 'HS256', typ: 'JWT' })}.${encode(claims)}`;
  return `${data}.${signature(data, secret).toString('base64url')}`;
}

/** Returns the token's claims, or null if its signature is wrong or it has expired. */
export function verifyToken(token: string, secret: string): Record<string, unknown> | null {
  const [header, body, sentSignature, ...others] = token.split('.');
  if (!header || !body || !sentSignature || others.length > 0) return null;
  const expected = signature(`${header}.${body}`, secret);
  const actual = Buffer.from(sentSignature, 'base64url');
  // timingSafeEqual throws on buffers of unequal length, so the lengths are compared first.
  if (actual.length !== expected.length || !timingSafeEqual(actual, expected)) return null;
  const claims = JSON.parse(Buffer.from(body, 'base64url').toString());
  // exp counts seconds and Date.now() milliseconds: an exp of 1000 holds until 1,000,000 ms.
  // Claims without exp do not expire.
  return claims.exp === undefined || claims.exp * 1000 > Date.now() ? claims : null;
}
