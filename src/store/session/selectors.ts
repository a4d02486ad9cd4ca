import { SupportedFeatures } from '@/services/features';
import type { RootState } from '@/store/slices';

/** The session of the active sign-in generation; outside `auth/`, only this checks the switch. */
export const getActiveSession = ({ authentication, services }: RootState) =>
  (SupportedFeatures.config.enableNewAuthflow ? authentication : services).session;
