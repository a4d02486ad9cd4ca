/*
 * Checks that the style cache returns the same object for unchanged fonts and builds a new one
 * after they change.
 */
import { DependencyManager } from '@/services/dependencyManager';
import { setupApp } from '@/testing/setupApp';
import { perTheme } from './perTheme';

test('styles are reused until the language changes the fonts', async () => {
  await setupApp();
  const theme = DependencyManager.getRealmData()?.theme;
  if (!theme) throw new Error('The realm has not loaded');
  const getStyles = perTheme(({ fonts }) => ({ fonts }));
  const first = getStyles(theme);
  expect(getStyles(theme)).toBe(first);

  await DependencyManager.updateRealmFonts('ar', 'AE');
  // Proves that the update really replaced the fonts; otherwise the last check would pass with
  // stale styles.
  expect(theme.fonts).not.toBe(first.fonts);
  expect(getStyles(theme).fonts).toBe(theme.fonts);
});
