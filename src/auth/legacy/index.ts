// For this generation's own screens. Other callers use `auth()` from `@/auth`.
export { showConsentPopUp } from './consent';
export * as LegacyAuthService from './LegacyAuthService';
export * from './navigation';
