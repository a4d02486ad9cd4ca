export * from './activeGeneration';
export * as session from './flow';
export * as authFlow from './flow/authFlow';
export { areGuestsAllowed } from './guest';
export * as LegacyAuthService from './legacy';
export * as legacyAuthFlow from './legacy/authFlow';
export { getPartitionKey, getSessionUser, getUserPartitions } from './sessionUser';
