/** @jest-environment node */
import { settings } from '@/config/settings';

/**
 * Calls a running backend with the phone's key; headers passed in are spread last and can replace
 * it. The status is not checked, so an error shows up as a body that fails the expectations.
 */
const get = async (path: string, headers?: Record<string, string>) => {
  const key = { 'x-api-key': settings.api.keys.ANDROID_PHONE };
  const response = await fetch(`${settings.api.url.production}/v2${path}`, {
    headers: { ...key, ...headers },
  });
  return response.json();
};

test('a realm has all labels in each of its languages, and its menu is translated too', async () => {
  const { default_locale, translations } = await get('/label/vlk.corvel');
  expect(default_locale).toBe('en_US');
  expect(Object.keys(translations)).toEqual(['en_US', 'fr_FR', 'ar_AE']);
  // Compares the order of the keys as well as their names.
  expect(Object.keys(translations.ar_AE)).toEqual(Object.keys(translations.en_US));
  expect(translations.fr_FR.tabHome).toBe('Accueil');

  const [first] = await get('/menu-items', { 'Accept-Language': 'ar-AE' });
  expect(first).toMatchObject({ title: 'المفضلة', externalDataTable: { title: 'Favorites' } });
});

test('the menu lists downloads only where the realm has them, and links to translated pages', async () => {
  const getMenu = async (realm: string): Promise<Record<string, string>[]> =>
    (await get('/menu-items', { realm, 'Accept-Language': 'ar-AE' })).map(
      (item: { externalDataTable: object }) => item.externalDataTable,
    );
  // Matches on the title alone, whatever other fields the entry has.
  const downloads = expect.objectContaining({ title: 'Downloads' });
  expect(await getMenu('vlk.kest')).toContainEqual(downloads);
  const menu = await getMenu('vlk.rusk');
  expect(menu).not.toContainEqual(downloads);

  // Relies on the terms being the last menu entry. This request names no language, so the link
  // itself has to lead to the Arabic page.
  const terms = await fetch(String(menu.at(-1)?.outboundLink));
  expect(await terms.text()).toMatch(/dir="rtl".*<h1>شروط الاستخدام/);
});
