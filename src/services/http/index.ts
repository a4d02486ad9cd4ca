export { onSessionExpired, onTokensRefreshed, onVpnDetected } from './callbacks';
export { HTTPHeaders } from './constants';
export { createURL, defaultApiVersion } from './createURL';
export { HttpError } from './HttpError';
export { replaceApiVersion } from './replaceApiVersion';
export type { HttpRequestOptions, HttpResult } from './types';
