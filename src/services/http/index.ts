export { HTTPHeaders } from './constants';
export { createURL, defaultApiVersion } from './createURL';
export type { Http } from './Http';
export { HttpError } from './HttpError';
export { tokensRenewed } from './refresh';
export { replaceApiVersion } from './replaceApiVersion';
export { handleExpiredRefreshToken } from './sessionEnd';
export type { HttpRequestOptions, HttpResult } from './types';
export { getCurrentScreen, isVpnAllowed, logOut, showVpnAlert } from './vpn';
