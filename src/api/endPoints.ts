import { http } from '@/services/dependencyManager';
import { replaceApiVersion } from '@/services/http';

export const endPoints = {
  apple: '/login/apple-id',
  authenticate: '/login',
  authenticateProvider: '/login/auth-provider',
  facebook: '/login/social/facebook',
  google: '/login/social/google',
  guest: '/login/guest/checkin',
  oauthLogin: '/login/oauth2',
  openId: '/openid',
  qiro: '/login/qiro',
  registerUser: '/user',
  resetPassword: '/reset-password/create',
} as const;

/** URL parsers resolve "." and ".." even when they are percent-encoded, so those are encoded twice. */
const encodeSegment = (part: string | number) =>
  encodeURIComponent(part).replace(/^\.\.?$/, dots => '%252E'.repeat(dots.length));

/** Joins path segments, encoding them because section names may contain any character. */
export const path = (endPoint: string, ...parts: (string | number)[]) =>
  [endPoint, ...parts.map(encodeSegment)].join('/');

/** The absolute URL of a path in an API version other than the HTTP client's default. */
export const getApiUrl = (version: 'v1' | 'v3' | 'v4', ...parts: Parameters<typeof path>) =>
  replaceApiVersion(http().baseUrl, version) + path(...parts);
