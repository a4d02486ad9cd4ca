/*
 * Sends a changed realm through the app's realm service, then sets the features up again, in that
 * order.
 */
import type { RealmDocument } from '@/config/realm';
import { builtInRealmDocument } from '@/config/realm';
import { DependencyManager } from '@/services/dependencyManager';
import { SupportedFeatures } from '@/services/features';

/** Applies the built-in realm document with these fields replaced. */
export async function overrideRealm(overrides: Partial<RealmDocument>) {
  // The merge is shallow: a nested object in `overrides` replaces the built-in one whole.
  await DependencyManager.getInstance()?.realmService.processRawData({
    ...builtInRealmDocument,
    ...overrides,
  });
  await SupportedFeatures.setup();
}
