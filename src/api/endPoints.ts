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

/** A path of these parts, of which names may hold any letter. */
export const path = (endPoint: string, ...parts: (string | number)[]) =>
  [endPoint, ...parts.map(encodeURIComponent)].join('/');

/** Where such a path is in another version of the API than the client's own. */
export const getApiUrl = (version: 'v1' | 'v3' | 'v4', ...parts: Parameters<typeof path>) =>
  replaceApiVersion(http().baseUrl, version) + path(...parts);
