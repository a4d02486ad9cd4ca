/*
 * Decodes the claims of JSON Web Tokens and signs new tokens. Text passes through UTF-8 bytes both
 * ways, because btoa and atob only handle characters up to code 255.
 */
import { lazyModule } from '@/utils/lazyModule';
import * as s from '@/utils/schema';
import type { JwtPort } from './types';

const hashing = lazyModule(() => import('js-sha256'));

/**
 * For example, the bytes 251 and 255 give "+/8=" in Base64, which becomes "-_8" here.
 */
const toBase64Url = (bytes: Iterable<number>) =>
  btoa(String.fromCharCode(...bytes))
    .replaceAll('+', '-')
    .replaceAll('/', '_')
    .replaceAll('=', '');

const fromBase64Url = (text: string) =>
  Uint8Array.from(atob(text.replaceAll('-', '+').replaceAll('_', '/')), char => char.charCodeAt(0));

const encode = (part: object) => toBase64Url(new TextEncoder().encode(JSON.stringify(part)));

export const jwt: JwtPort = {
  decode(token) {
    try {
      const claims = JSON.parse(new TextDecoder().decode(fromBase64Url(token.split('.')[1] ?? '')));
      return s.tryParse(s.anyObject, claims) ?? null;
    } catch {
      return null;
    }
  },
  async sign(claims, secret) {
    // Few realms sign tokens, so the hash library loads on demand.
    const { sha256 } = await hashing.load();
    const content = `${encode({ alg: 'HS256', typ: 'JWT' })}.${encode(claims)}`;
    // The signature covers the encoded header and payload, so neither may be encoded again after
    // this.
    return `${content}.${toBase64Url(sha256.hmac.array(secret, content))}`;
  },
};
