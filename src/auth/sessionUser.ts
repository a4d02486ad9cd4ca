import { Analytics } from '@/services/analytics';
import { SupportedFeatures } from '@/services/features';
import type { Segments, SessionUser } from '@/services/session';
import { setupTheme } from '@/services/theme';
import { getStore } from '@/store';
import { getActiveSession } from '@/store/session/selectors';

/** Who is signed in, in the sign-in generation that is switched on. */
export const getSessionUser = () => getActiveSession(getStore().getState()).user;

/** The parts of the realm that the user belongs to. */
export const getUserPartitions = (segments?: Segments): string[] | undefined =>
  getSessionUser()?.rpd?.clb ?? segments?.clb;

/** The part of the realm that the user belongs to, if it is one only. */
export function getPartitionKey(segments?: Segments) {
  const partitions = getUserPartitions(segments);
  return partitions?.length === 1 ? partitions[0] : undefined;
}

/** Reports who has just signed in to analytics, and dresses the app for that user. */
export async function setupSessionUser({ sub, apr, rpd = {} }: SessionUser) {
  if (sub) Analytics.manager?.setUser({ id: sub, provider: apr });
  if (Object.keys(rpd).length === 0 || !SupportedFeatures.config.enableThemeSetup) return;
  // Signed in all the same, in the colours that are there.
  await setupTheme(getPartitionKey(rpd)).catch(() => {});
}
