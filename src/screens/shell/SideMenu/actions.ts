/*
 * Turns a pressed menu entry into navigation. The entry's type selects a handler from a table, and
 * the handler opens a screen, a web page, an outside link, the privacy settings or Unity. Section
 * and view names are first matched to a known screen, and a name without a match opens nothing.
 * Outside links close the drawer first and pass through withChatToken, which may add a token from
 * the store.
 */
import { MenuItemType } from '@/api/menu';
import { buildConfig } from '@/config/build';
import { menuViews } from '@/config/menuViews';
import { Screens } from '@/config/screens';
import { settings } from '@/config/settings';
import {
  BOTTOM_TABS_HIDDEN,
  dynamicTarget,
  NavigationState,
  navigate,
  openLink,
  type ScreenTarget,
  toggleSideMenu,
} from '@/navigation';
import { DynamicModules } from '@/platform/modules';
import { ConsentManager } from '@/services/consent';
import { convertToPascalCase, isAndroid } from '@/services/utilities';
import { getStore } from '@/store';
import type { Entry, EntryType } from './menuItems';

type Target = Entry['data'];

/** Runs the action of a menu entry. */
export function action({ title, type, data }: Entry) {
  // The type inside data takes precedence over the entry's own. With neither, or with a type
  // absent from the table, the press does nothing.
  const kind = data.type ?? type;
  if (kind) getExternalDataTypes()[kind]?.({ ...data, title });
}

/** The action of each type of entry. */
const getExternalDataTypes = (): { [Type in EntryType]?: (target: Target) => unknown } => ({
  UNITY: openUnity,
  PRIVACY_SETTINGS: ConsentManager.showPrivacySettings,
  [MenuItemType.LINK_IN_CONTAINER]: ({ outboundLink }) =>
    open({ screen: Screens.EMBEDDED_WEB_PAGE, passProps: { link: outboundLink } }),
  [MenuItemType.OUTBOUND_LINK]: ({ outboundLink = '' }) =>
    handleOutboundLinks(NavigationState.menuComponentId, outboundLink),
  // Matched against the keys of Screens, not its values: "splash" becomes "SPLASH" and finds
  // Screens.SPLASH.
  [MenuItemType.SECTION]: ({ section = '' }) =>
    openByName(Object.entries(Screens).find(([key]) => key === section.toUpperCase())?.[1]),
  [MenuItemType.VIEW]: ({ view = '', title }) => openByName(getScreenForView(view), title),
});

function openByName(screen: Screens | undefined, title?: string) {
  if (screen) open(dynamicTarget(screen), title);
}

function open(target: ScreenTarget, title?: string) {
  // Read at press time, so navigation starts from the menu component that is current then.
  const { menuComponentId: componentId } = NavigationState;
  navigate({ ...target, componentId, title, options: { bottomTabs: BOTTOM_TABS_HIDDEN } });
}

/**
 * The configured map wins; otherwise the camel-cased view must equal a value of Screens, or the
 * result is undefined.
 */
const getScreenForView = (view: string) =>
  menuViews.get(view) ?? Object.values(Screens).find(name => name === toCamelCase(view));

/** "Live Stat-events" becomes "liveStatEvents". */
function toCamelCase(text: string) {
  // A space goes in at each step from lower to upper case, so "liveStats" splits into "live" and
  // "Stats", just as "live-stats" splits at its hyphen.
  const words = text.replaceAll(/([a-z\d])([A-Z])/g, '$1 $2').split(/[\s_-]+/);
  const joined = words.map(word => convertToPascalCase(word.replaceAll(/[^a-z\d]/gi, ''))).join('');
  return joined.charAt(0).toLowerCase() + joined.slice(1);
}

function openUnity() {
  if (!isAndroid()) return DynamicModules.unity()?.showUnity();
  const link = `velk-unity-${buildConfig.VELK_REALM}://launch`;
  return openLink(NavigationState.menuComponentId, { link }, true);
}

async function handleOutboundLinks(componentId: string, link: string) {
  toggleSideMenu(false);
  await openLink(componentId, { link: withChatToken(link) });
}

/** The companion chat's hosts have this in their names. */
const CHAT_HOST = 'fenwick-caldra';

const isChatHost = (hostname: string) =>
  hostname.includes(CHAT_HOST) || hostname === parse(settings.companionChat.url)?.hostname;

/** Adds the user's chat token only to HTTPS links of the companion chat. */
export function withChatToken(link: string) {
  const { xeoToken } = getStore().getState().services.xeo;
  const url = parse(link);
  if (!xeoToken || url?.protocol !== 'https:' || !isChatHost(url.hostname)) return link;
  // Replaces a jwt parameter the link already has instead of adding a second one.
  url.searchParams.set('jwt', xeoToken);
  return url.href;
}

/**
 * The URL constructor throws on relative or malformed text; returning undefined lets withChatToken
 * hand such a link back unchanged.
 */
function parse(url: string) {
  try {
    return new URL(url);
  } catch {
    return undefined;
  }
}
