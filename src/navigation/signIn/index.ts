export * from './activeGeneration';
export * as authFlow from './authFlow';
export { areGuestsAllowed } from './guest';
export { handleLoginSuccess } from './handleLoginSuccess';
export { checkPushPermission } from './hooks';
export * as LegacyAuthService from './legacy';
export * as legacyAuthFlow from './legacyAuthFlow';
export * as session from './session';
export { getPartitionKey, getSessionUser, getUserPartitions } from './sessionUser';
