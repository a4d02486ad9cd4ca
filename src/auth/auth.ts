import { SupportedFeatures } from '@/services/features';
import { flowAuth } from './flow/flowAuth';
import { legacyAuth } from './legacy/legacyAuth';
import { getAuthState } from './storedTokens';
import type { AuthService } from './types';

/** The active sign-in generation. Do not keep the result: it changes with the realm's settings. */
export const auth = (): AuthService =>
  SupportedFeatures.config.enableNewAuthflow ? flowAuth : legacyAuth;

/** Updates the store after the HTTP client has refreshed the tokens in device storage. */
export async function syncStoredTokens() {
  const { tokens, isLoggedIn } = await getAuthState();
  if (isLoggedIn) await auth().syncTokens(tokens);
}
