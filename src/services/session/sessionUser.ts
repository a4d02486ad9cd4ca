import { jwt } from '@/platform/jwt';
import * as s from '@/utils/schema';
import { tokenClaimsSchema } from './schemas';
import type { Segments, SessionUser, TokenClaims } from './types';
import { UserSegmentManager } from './UserSegmentManager';

/** Returns the unverified claims. Throws for a string that is not a JWT. */
export const decode = (token: string): TokenClaims =>
  s.parse(tokenClaimsSchema, jwt.decode(token), 'token claims');

function toSegments(entries: string[]): Segments {
  return Object.fromEntries(
    entries.map(entry => {
      const [key = '', values] = entry.split(':');
      if (values === undefined) throw new Error('A segment of the access token has no values');
      return [key, values.split(',')];
    }),
  );
}

/** Also replaces the segments in `UserSegmentManager` with the user's. */
export function decodeUser(token: string): SessionUser {
  const { rpd = [], ...claims } = decode(token);
  const segments = toSegments(rpd);
  UserSegmentManager.clear();
  for (const [key, values] of Object.entries(segments)) {
    UserSegmentManager.setUserSegment(key, values);
  }
  return { ...claims, rpd: segments };
}
