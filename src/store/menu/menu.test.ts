/*
 * Runs menu requests through the app and a test backend and checks what the side menu selectors
 * return. Both endpoints are expected to lead to the same item shape, so callers need not know
 * which one answered.
 */
import { setupApp } from '@/testing/setupApp';
import { MenuActions } from './actions';
import { MenuSelectors } from './slice';

test.each([
  ['a plain list', true],
  ['menus', false],
])('the side menu shows what the backend sends as %s', async (_, legacy) => {
  const app = await setupApp();
  // No response has arrived yet, so there is no list to filter.
  expect(MenuSelectors.getSidebarMenus(app.state)).toBeUndefined();
  app.dispatch(MenuActions.fetchRequest({ deviceType: 'MOBILE', legacy }));
  await app.waitForRequests();

  const { data, ...flags } = MenuSelectors.getSidebarMenuState(app.state);
  expect(flags).toEqual({ isFetching: false, error: false });
  // For the legacy endpoint, style and data.view don't come as such: the transformer builds them
  // from featured and externalDataTable.title.
  expect(data).toContainEqual(
    expect.objectContaining({
      title: 'Favorites',
      type: 'VIEW',
      style: { featured: true },
      data: expect.objectContaining({ view: 'Favorites' }),
    }),
  );

  // Only the endpoint that this row uses is made to fail.
  await app.backend.override('GET', legacy ? '/menu-items' : '/navigation/menu/MOBILE', {
    status: 500,
  });
  app.dispatch(MenuActions.fetchRequest({ deviceType: 'MOBILE', legacy }));
  await app.waitForRequests();
  // The failed request sets the error flag but leaves the items of the first response on show.
  expect(MenuSelectors.getSidebarMenuState(app.state)).toEqual({
    data,
    isFetching: false,
    error: true,
  });
});

test('the side menu uses the first TOP_LEFT menu', async () => {
  const item = (title: string) => ({ title, type: 'VIEW', data: {} });
  const menu = (layout: string, title: string) => ({ layout, items: [item(title)] });
  // Filtering by TOP_LEFT leaves Account and More, and the first of these wins. Home shows that
  // the position in the full list doesn't decide.
  const menus = [menu('TOP', 'Home'), menu('TOP_LEFT', 'Account'), menu('TOP_LEFT', 'More')];
  const app = await setupApp();
  await app.backend.override('GET', '/navigation/menu/MOBILE', { body: { menus } });
  app.dispatch(MenuActions.fetchRequest({ deviceType: 'MOBILE', legacy: false }));
  await app.waitForRequests();
  expect(MenuSelectors.getSidebarMenuState(app.state).data).toEqual([item('Account')]);
});
