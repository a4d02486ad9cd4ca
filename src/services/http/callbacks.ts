import { lateBound } from '@/utils/lateBound';

// The client notices these events, but the session that they affect belongs to `auth/`.

/** Device storage holds new tokens for the same session. */
export const onTokensRefreshed = lateBound<() => Promise<void>>('onTokensRefreshed');
/** The backend rejected the refresh token. */
export const onSessionExpired = lateBound<() => Promise<void>>('onSessionExpired');
/** A response says that the device is behind a VPN. */
export const onVpnDetected = lateBound<() => void>('onVpnDetected');
