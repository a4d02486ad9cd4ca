import type { LegacyAccountLink } from '@/api/legacyAuth';
import type { AuthenticationProvider } from '@/config/realm';

export interface ProviderProps {
  componentId: string;
  provider: AuthenticationProvider;
  /** The social account that the e-mail form links to the user's account. */
  accountLink?: LegacyAccountLink;
}
