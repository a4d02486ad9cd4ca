import { images } from '@/assets/images';

// Few realms need what this loads.
const load = () => import('./ThemeSetupManager');

/** Dresses the app for a part of its realm, or for the whole. */
export async function setupTheme(partitionKey?: string) {
  const { ThemeSetupManager } = await load();
  await ThemeSetupManager.setup(images, partitionKey);
}

/** Dresses the app as it was last time. Answers whether there was one. */
export async function restoreTheme() {
  const { ThemeSetupManager } = await load();
  return ThemeSetupManager.restore(images);
}
