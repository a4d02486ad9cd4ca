import { SupportedFeatures } from '@/services/features';
import type { RootState } from '@/store/slices';

/** The session of the sign-in generation that is switched on. */
export const getActiveSession = ({ authentication, services }: RootState) =>
  (SupportedFeatures.config.enableNewAuthflow ? authentication : services).session;
