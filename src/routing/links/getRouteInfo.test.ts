/*
 * Parses link paths with the route table of a language and compares the route name and the props
 * that come out.
 */
import { getRouteInfo } from './getRouteInfo';
import { getRoutes } from './routeNames';

// In "video/1/2?id=3#top" the path gives the id 1 and the query then replaces it with 3; the 2 has
// no parameter name and is dropped.
test.each([
  ['/history', 'en_US', 'history', {}],
  ['canales', 'es_ES', 'home', {}],
  ['canales', 'en_US', '', {}],
  ['logout', 'es_ES', '', {}],
  ['news/main', 'en_US', 'news', { feedName: 'main' }],
  ['video/1/2?id=3#top', 'en_US', 'video', { id: '3' }],
  ['season/%E0%A4%A', 'en_US', 'season', { seasonId: '%E0%A4%A' }],
  ['news/%2e%2e/..', 'en_US', 'news', {}],
  ['home?componentId=x&navigationType=root&key=1&text=a&x=1', 'en_US', 'home', { x: '1' }],
  ['__proto__?__proto__=1&toString=2', 'en_US', '', {}],
])('%s is parsed in %s', (path, language, name, props) => {
  const link = getRouteInfo(path, getRoutes(language));
  expect([link.name, link.props]).toEqual([name, props]);
});
