import { startedApp } from '../../testing/startedApp';
import { TextActions } from './actions';

test('fetched texts are kept beside those that are there', async () => {
  const app = await startedApp({ text: { translations: { en_US: { imprint: 'Velk Ltd.' } } } });

  app.dispatch(TextActions.fetchRequest(['cookieBannerText']));
  expect(app.state.text.isFetching).toBe(true);
  await app.settled();

  expect(await app.backend.requests()).toMatchObject([
    { method: 'POST', path: '/texts', body: { body: ['cookieBannerText'] } },
  ]);
  expect(app.state.text).toMatchObject({
    translations: {
      en_US: { imprint: 'Velk Ltd.', cookieBannerText: expect.stringContaining('cookies') },
    },
    isFetching: false,
    error: false,
  });
});
