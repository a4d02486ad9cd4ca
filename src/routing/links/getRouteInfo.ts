import { parseUrlParams } from '@/services/utilities';
import { getOwn } from '@/utils/merge';
import type { RouteName, RouteNames } from './routeNames';
import { type LinkProps, type Route, RouteInfo } from './routes';

const ROUTE_SEPARATOR = '/:';

/** The props of React, of navigation and of the screen wrapper, which a link must not set. */
const RESERVED_PROPS = new Set([
  ...['children', 'key', 'ref'],
  ...['componentId', 'isBottomTab', 'navigationType', 'tabIconName', 'tabIndex', 'text'],
  ...['enableEdgeSwipe', 'showDeviceManager', 'showOfflineBar', 'testID'],
  ...['topbarGradient', 'topbarOverlay'],
]);

export interface ParsedLink {
  /** Empty for an unknown route. */
  name: RouteName | '';
  routeInfo?: Route;
  props: LinkProps;
}

export function getRouteInfo(link: string, routeNames: RouteNames): ParsedLink {
  const path = link.replace(/^\//, '').replace(/#.*/, '');
  const [word = '', ...pathValues] = path.replace(/\?.*/, '').split('/');
  const name = getOwn(routeNames, word);
  const routeInfo = name && RouteInfo[name];
  const paramNames = routeInfo?.pathParams?.split(ROUTE_SEPARATOR).slice(1) ?? [];
  const params = Object.entries({ ...buildProps(paramNames, pathValues), ...parseUrlParams(path) });
  return { name: name ?? '', routeInfo, props: Object.fromEntries(params.filter(isAllowed)) };
}

const isAllowed = ([name, value]: [string, string | undefined]) =>
  name !== '' && !RESERVED_PROPS.has(name) && !(name in Object.prototype) && !isDotSegment(value);

/** URL encoding leaves these as they are, so as ids they would change the path of a request. */
const isDotSegment = (value?: string) => value === '.' || value === '..';

function buildProps(paramNames: string[], pathValues: string[]): LinkProps {
  return Object.fromEntries(
    paramNames.flatMap((name, index) => {
      const value = pathValues[index];
      return value ? [[name, decode(value)]] : [];
    }),
  );
}

/** The API clients encode ids, so "TV%20Guide" would otherwise be encoded twice. */
function decode(value: string) {
  try {
    return decodeURIComponent(value);
  } catch {
    return value;
  }
}
