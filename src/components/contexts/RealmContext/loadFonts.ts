import { loadFont } from '@/platform/fonts';
import { DependencyManager } from '@/services/dependencyManager';

const loaded = new Set<string>();

/** Loads the realm's fonts; text falls back to the system font when one fails. */
export function loadFonts() {
  const fonts = DependencyManager.getRealmData()?.theme.fonts;
  if (!fonts) return;
  const files = [
    [fonts.primaryName, fonts.primaryUrl],
    [fonts.secondaryName, fonts.secondaryUrl],
    [fonts.secondaryBoldName, fonts.secondaryBoldUrl],
    [fonts.tertiaryName, fonts.tertiaryUrl],
  ] as const;
  for (const [name, url] of files) {
    if (!name || !url || loaded.has(name)) continue;
    loaded.add(name);
    loadFont(name, url).catch(() => loaded.delete(name));
  }
}
