/*
 * Computes the HMAC-SHA-256 of the content as raw bytes.
 */
import { hmac } from '@noble/hashes/hmac';
import { sha256 } from '@noble/hashes/sha2';

export const hs256 = (content: string, secret: string) => hmac(sha256, secret, content);
