// For this generation's own screens. Other callers use `auth()` from `@/auth`.
export * from './authFlow';
export { submitOrShowConsentPopup } from './consent';
export * as session from './session';
