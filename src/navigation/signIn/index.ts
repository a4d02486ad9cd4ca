export * from './activeGeneration';
export * as authFlow from './authFlow';
export { handleLoginSuccess } from './handleLoginSuccess';
export { checkPushPermission, forgetAnalyticsUser, setupTheme } from './hooks';
export * as LegacyAuthService from './legacy';
export * as legacyAuthFlow from './legacyAuthFlow';
export { getPartitionKey, getSessionUser, getUserPartitions } from './partitionKey';
export * as session from './session';
