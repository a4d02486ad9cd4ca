import { images } from '@/assets/images';
import { lazyModule } from '@/utils/lazyModule';

// Few realms need what this loads.
const manager = lazyModule(() => import('./ThemeSetupManager'));

/** Dresses the app for a part of its realm, or for the whole. */
export async function setupTheme(partitionKey?: string) {
  const { ThemeSetupManager } = await manager.load();
  await ThemeSetupManager.setup(images, partitionKey);
}

/** Dresses the app as it was last time. Answers whether there was one. */
export async function restoreTheme() {
  const { ThemeSetupManager } = await manager.load();
  return ThemeSetupManager.restore(images);
}
