export { onSessionExpired, onTokensRefreshed, onVpnDetected } from './callbacks';
export { HTTPHeaders } from './constants';
export { createURL, defaultApiVersion, replaceApiVersion } from './createURL';
export { HttpError, isNotFound } from './HttpError';
export type { HttpRequestOptions, HttpResult } from './types';
