// Start-up imports this file, so it exports nothing that only the sign-in screens need.
// Those screens import `@/auth/flow` or `@/auth/legacy`.
export { AuthenticationManager } from './AuthenticationManager';
export { auth, syncStoredTokens } from './auth';
export { areGuestsAllowed, canReplaceRoot } from './guest';
export { getPartitionKey, getSessionUser } from './sessionUser';
export { showVPNBlockingMessage, showVpnAlert } from './vpn';
export { waitForLogin } from './waitForLogin';
