import { Analytics } from '@/services/analytics';
import { SupportedFeatures } from '@/services/features';
import type { Segments, SessionUser } from '@/services/session';
import { setupTheme } from '@/services/theme';
import { getStore } from '@/store';
import { getActiveSession } from '@/store/session/slice';

/** The user of the active sign-in generation. */
export const getSessionUser = () => getActiveSession(getStore().getState()).user;

export const getUserPartitions = (segments?: Segments): string[] | undefined =>
  getSessionUser()?.rpd?.clb ?? segments?.clb;

/** The user's partition, or undefined unless there is exactly one. */
export function getPartitionKey(segments?: Segments) {
  const partitions = getUserPartitions(segments);
  return partitions?.length === 1 ? partitions[0] : undefined;
}

/** Identifies the new user to analytics and applies the theme of their partition. */
export async function setupSessionUser({ sub, apr, rpd = {} }: SessionUser) {
  // The user may have been signed out while the preferences loaded.
  if (getSessionUser()?.sub !== sub) return;
  if (sub) Analytics.manager?.setUser({ id: sub, provider: apr });
  if (Object.keys(rpd).length === 0 || !SupportedFeatures.config.enableThemeSetup) return;
  // A failed theme set-up must not stop the sign-in; the current theme stays.
  await setupTheme(getPartitionKey(rpd)).catch(() => {});
}
