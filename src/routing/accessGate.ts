import { ContentApi } from '@/api/content';
import {
  AccessTypes,
  type ContentItem,
  type EContentType,
  isContentLive,
  isWatchable,
} from '@/api/contentModel';
import { AuthenticationManager, auth } from '@/auth';
import { trackClick } from '@/navigation/cardAnalytics';
import { NavigationState } from '@/navigation/NavigationState';
import { navigateToVideo, type VideoRequest } from '@/navigation/navigateToContent';
import { openLink } from '@/navigation/openLink';
import { alert } from '@/platform/alert';
import type { AlertButton } from '@/platform/alert/types';
import { navigation } from '@/platform/navigation';
import { callAlert, callErrorAlert } from '@/services/alerts';
import { getLabel } from '@/services/translations';
import { getStore } from '@/store';
import { ContentSelectors } from '@/store/content/selectors';
import { trackUser } from '@/store/session/trackUser';
import type { RelatedVideoPayload } from '@/store/video/types';

export interface ContentToOpen extends VideoRequest {
  type: EContentType;
}

type ContentWithAccess = ContentToOpen &
  Pick<ContentItem, 'accessLevel' | 'localBroadcasters' | 'stats'>;

let latestTap = 0;

/** Opens the player or, without access, sign-in or the geo-blocking alert. */
export async function navigateToVideoIfHasAccess(componentId: string, content: ContentToOpen) {
  const tap = ++latestTap;
  const screen = getTopScreenName();
  const isSameUser = trackUser();
  const { id, type, relatedVideoPayload } = content;
  const stored = ContentSelectors.getContent(getStore().getState(), String(id), type);
  let error: unknown;
  const current = await fetchAccess(content, stored).catch(reason => {
    error = reason;
    return undefined;
  });
  const accessLevel = (current ?? stored)?.accessLevel;
  if (!isSameUser()) return;
  trackClick({
    id: String(id),
    type,
    accessLevel: accessLevel ?? '',
    bucketId: getBucketNumber(type, relatedVideoPayload),
    title: stored?.title ?? '',
  });
  // During the request, the user may have tapped another video or gone on to another screen.
  if (tap !== latestTap || screen !== getTopScreenName()) return;
  if (error) callErrorAlert(error, 'navigation');

  const resolved = {
    ...content,
    accessLevel,
    localBroadcasters: isContentLive(stored) ? stored?.localBroadcasters : undefined,
    stats: stored?.stats,
  };
  if (isWatchable(resolved)) navigateToVideo(componentId, resolved);
  else if (!handleAccessNotGranted(componentId, resolved) && current) callAlert({});
}

/** Not the id, because a new root has the same screens under other ids. */
const getTopScreenName = () => navigation.getScreens().at(-1)?.name;

/** Other levels are fetched again, because a sign-in may have changed them. */
const fetchAccess = async ({ id, type }: ContentToOpen, stored?: ContentItem) =>
  isWatchable(stored) || stored?.accessLevel === AccessTypes.GEOBLOCKED
    ? stored
    : ContentApi.getById({ id, type });

/** A numbered bucket has the id "<content type>.<number>". */
function getBucketNumber(type: string, list?: RelatedVideoPayload) {
  if (list?.type !== 'BUCKET') return undefined;
  const number = Number(String(list.id).replace(`${type}.`, ''));
  return Number.isNaN(number) ? undefined : number;
}

/** Returns false for an access level that it cannot handle. */
export function handleAccessNotGranted(componentId: string, content: ContentWithAccess) {
  switch (content.accessLevel) {
    case AccessTypes.GEOBLOCKED:
      handleAccessGeoblocked(content);
      return true;
    case AccessTypes.GRANTED_ON_SIGN_IN:
      handleAccessGrantedOnSignIn(componentId, content);
      return true;
    default:
      return false;
  }
}

/** Names the broadcaster of the event in the user's region. */
export function handleAccessGeoblocked({
  localBroadcasters,
}: Pick<ContentWithAccess, 'localBroadcasters'>) {
  const { name, website } = localBroadcasters?.[0] ?? {};
  const buttons: AlertButton[] = [{ text: getLabel('cancel'), style: 'cancel' }];
  if (website) {
    buttons.push({
      text: getLabel('wtwSite'),
      onPress: () => openLink('', { link: website }, true),
    });
  }
  const title = name ? `${getLabel('wtwAvailableOn')} ${name}` : getLabel('wtwNotAvailable');
  alert(title, getLabel('wtwMessage'), buttons);
}

/** The video opens automatically once the user has signed in. */
export const handleAccessGrantedOnSignIn = (componentId: string, content: ContentToOpen) =>
  registerFirst(componentId, () =>
    navigateToVideoIfHasAccess(NavigationState.componentId ?? '', content),
  );

/** Opens registration for a guest, and goes on once they have signed in. */
export function registerFirst(componentId: string, onSignedIn: () => unknown) {
  NavigationState.setAppStartCb(async () => {
    // The layout also comes up without a sign-in, for example after a language change.
    const { isGuest, isLoggedIn } = await AuthenticationManager.getState();
    if (isLoggedIn && !isGuest) await onSignedIn();
  });
  auth().openRegistration(componentId);
}
