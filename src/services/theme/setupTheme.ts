import { images } from '../../assets/images';

/** Dresses the app for a part of its realm, or for the whole. Few realms need what this loads. */
export async function setupTheme(partitionKey?: string) {
  const { ThemeSetupManager } = await import('./ThemeSetupManager');
  await ThemeSetupManager.setup(images, partitionKey);
}
