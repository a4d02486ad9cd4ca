/*
 * Runs the promo flow in a test app with overridden backend answers, from the fetch request to the
 * delayed pop-up and the user response. The tests dispatch actions as a screen would, wait for the
 * requests to settle, and then check the store, the bound pop-up callback or the requests that the
 * backend recorded.
 */
import { setupApp } from '@/testing/setupApp';
import { PromoActions, promoInitialState } from './slice';
import { showPromo } from './watchers';

const promo = {
  id: 7,
  image: '',
  title: 'The Long Light',
  description: '',
  cta: 'Watch now',
  link: { linkUrl: 'https://velk.example' },
  openInNewTab: false,
};

async function setupAppWithPromos(...promoNotifications: object[]) {
  const app = await setupApp();
  await app.backend.override('GET', '/promo-notification', { body: { promoNotifications } });
  return app;
}

test('a promo is shown once after a delay, and the user response is retried', async () => {
  const app = await setupAppWithPromos(promo);
  const popUp = jest.fn();
  showPromo.bindTo(popUp);
  jest.useFakeTimers();
  app.dispatch(PromoActions.fetchPromoRequest());
  await app.waitForRequests();
  // The same promo comes back and spawns a second delayed check. Both checks run, but the first
  // one records the id, so the second returns before the pop-up.
  app.dispatch(PromoActions.fetchPromoRequest());
  await app.waitForRequests();
  expect(app.state.data.promo).toMatchObject({ ...promo, error: false });
  expect(popUp).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(2000);
  expect(popUp).toHaveBeenCalledTimes(1);

  await app.backend.clearRequests();
  await app.backend.override('PUT', '/promo-notification/7', { status: 500, times: 2 });
  app.dispatch(PromoActions.sendUserResponse({ id: 7 }));
  // The state is empty before any answer arrives, because the saga clears it ahead of the request.
  expect(app.state.data.promo).toEqual(promoInitialState);
  for (let attempt = 0; attempt < 3; attempt++) {
    await app.waitForRequests();
    await jest.advanceTimersByTimeAsync(3000);
  }
  jest.useRealTimers();
  expect((await app.backend.requests()).map(({ status }) => status)).toEqual([500, 500, 200]);
});

test('a promo that is cleared during the delay is not shown', async () => {
  // Id 7 was shown by the first test and the watcher remembers it outside the store, so only a new
  // id proves that the clearing is what stops the pop-up.
  const app = await setupAppWithPromos({ ...promo, id: 8 });
  const popUp = jest.fn();
  showPromo.bindTo(popUp);
  jest.useFakeTimers();
  app.dispatch(PromoActions.fetchPromoRequest());
  await app.waitForRequests();
  app.dispatch(PromoActions.empty());
  await jest.advanceTimersByTimeAsync(2000);
  jest.useRealTimers();
  expect(popUp).not.toHaveBeenCalled();
});

test.each([
  ['has no link', { ...promo, link: {} }, ['/promo-notification', '/promo-notification/7'], false],
  ['is empty', { ...promo, title: '' }, ['/promo-notification', '/promo-notification/7'], false],
  ['has no id', { ...promo, id: null }, ['/promo-notification'], false],
  ['is missing', undefined, ['/promo-notification'], true],
])('a promo that %s is not stored', async (_, offered, paths, error) => {
  const app = await setupAppWithPromos(...(offered ? [offered] : []));
  app.dispatch(PromoActions.fetchPromoRequest());
  await app.waitForRequests();
  // An empty list counts as a failed fetch, whereas an invalid promo leaves the error flag alone
  // and is answered if it has an id.
  expect(app.state.data.promo).toEqual({ ...promoInitialState, error });
  expect((await app.backend.requests()).map(({ path }) => path)).toEqual(paths);
});

test('a promo with a null title is stored', async () => {
  const app = await setupAppWithPromos({ ...promo, title: null });
  app.dispatch(PromoActions.fetchPromoRequest());
  await app.waitForRequests();
  expect(app.state.data.promo).toMatchObject({ id: promo.id, title: null });
});
