/*
 * Follows one article through a failed and then a successful fetch, starting from a state that
 * already holds an older article.
 */
import { startWatchers } from '@/store';
import { setupApp } from '@/testing/setupApp';
import { NewsItemActions } from './slice';
import { newsItemSagas } from './watchers';

startWatchers(newsItemSagas);

test('an article is kept until the next one has loaded', async () => {
  const app = await setupApp({ newsItem: { data: { title: 'Yesterday' } } });
  const article = NewsItemActions.fetchRequest({ feedName: 'club', itemId: 7 });
  // The 503 applies once, so the first dispatch fails and the second receives the new article.
  await app.backend.override('GET', '/news/club/7', { status: 503, times: 1 });
  await app.backend.override('GET', '/news/club/7', { body: { title: 'Today' } });

  app.dispatch(article);
  await app.waitForRequests();
  // Here request already names the article that failed, while data is still the older one.
  expect(app.state.newsItem).toEqual({
    data: { title: 'Yesterday' },
    request: article.payload,
    isFetching: false,
    error: true,
  });

  app.dispatch(article);
  // Checked before waiting, to catch the state while the second fetch is pending.
  expect(app.state.newsItem).toMatchObject({ data: { title: 'Yesterday' }, isFetching: true });
  await app.waitForRequests();
  expect(app.state.newsItem).toEqual({
    data: { title: 'Today' },
    request: article.payload,
    isFetching: false,
    error: false,
  });
});
