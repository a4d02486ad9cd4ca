import type { RealmDocument } from '@/config/realm';
import { builtInRealmDocument } from '@/config/realm';
import { DependencyManager } from '@/services/dependencyManager';
import { SupportedFeatures } from '@/services/features';

/** Gives the running app a realm that differs from the built-in one. */
export async function overrideRealm(differences: Partial<RealmDocument>) {
  await DependencyManager.getInstance()?.realmService.processRawData({
    ...builtInRealmDocument,
    ...differences,
  });
  await SupportedFeatures.setup();
}
