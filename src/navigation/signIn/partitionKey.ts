import { SupportedFeatures } from '../../services/features';
import type { Segments } from '../../services/session';
import { getStore } from '../../store';
import { setupTheme } from './hooks';

/** Who is signed in, in the sign-in generation that is switched on. */
export function getSessionUser() {
  const { authentication, services } = getStore().getState();
  const { session } = SupportedFeatures.config.enableNewAuthflow ? authentication : services;
  return session.user;
}

/** The parts of the realm that the user belongs to. */
export const getUserPartitions = (segments?: Segments): string[] | undefined =>
  getSessionUser()?.rpd?.clb ?? segments?.clb;

/** The part of the realm that the user belongs to, if it is one only. */
export function getPartitionKey(segments?: Segments) {
  const partitions = getUserPartitions(segments);
  return partitions?.length === 1 ? partitions[0] : undefined;
}

/** For a user who has just signed in. */
export async function setupThemeOf(segments: Segments = {}) {
  if (Object.keys(segments).length === 0 || !SupportedFeatures.config.enableThemeSetup) return;
  await setupTheme(getPartitionKey(segments));
}
