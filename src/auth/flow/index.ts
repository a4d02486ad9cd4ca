// For this generation's own screens. Other callers use `auth()` from `@/auth`.
export { submitOrShowConsentPopup } from './consent';
export * from './navigation';
export * from './realmProviders';
export * as session from './session';
