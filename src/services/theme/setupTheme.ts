import { images } from '@/assets/images';
import { lazyModule } from '@/utils/lazyModule';

// The manager is a lazy chunk, because few realms use runtime themes.
const manager = lazyModule(() => import('./ThemeSetupManager'));

/** Downloads and applies the theme of a partition, or without a key that of the whole realm. */
export async function setupTheme(partitionKey?: string, isRealmCurrent?: boolean) {
  const { ThemeSetupManager } = await manager.load();
  await ThemeSetupManager.setup(images, partitionKey, isRealmCurrent);
}

/** Applies the theme that was downloaded last. */
export async function restoreTheme() {
  const { ThemeSetupManager } = await manager.load();
  await ThemeSetupManager.restore(images);
}
