/*
 * Maps a backend link to a navigation action: a custom section, a web page, a playlist or a video.
 * Links that lack the field their type needs are ignored without an error. Videos may start
 * casting first and otherwise pass through the access check.
 */
import {
  type CtaData,
  CtaLinkTypes,
  EContentType,
  isInternalLinkEventPlaylist,
} from '@/api/contentModel';
import { castChunk } from '@/components/cast/chunk';
import { Screens } from '@/config/screens';
import { BOTTOM_TABS_HIDDEN, navigate, navigateToPlaylist, openLink } from '@/navigation';
import { navigateToVideoIfHasAccess } from '@/routing/accessGate';
import { isTablet } from '@/services/utilities';
import type { AdConfig, RelatedVideoPayload } from '@/store/video/types';

export interface CtaContext {
  /** The screen that navigation starts from. */
  componentId: string;
  adConfig?: AdConfig;
  relatedVideoPayload?: RelatedVideoPayload;
}

type Link = CtaData['link'];

export function followLink({ type, name, url, event }: Link, context: CtaContext) {
  const { componentId } = context;
  if (type === CtaLinkTypes.SECTION && name) {
    navigate({
      componentId,
      screen: Screens.CUSTOM_SECTION,
      options: { bottomTabs: BOTTOM_TABS_HIDDEN },
      passProps: { section: name },
    });
  }
  if (type === CtaLinkTypes.EXTERNAL && url) openLink(componentId, { link: url });
  if (type === CtaLinkTypes.CONTENT && event) openContent(event, context);
}

/**
 * `componentId` is split off because navigation takes it as its own argument; the rest of the
 * context goes into the video's payload.
 */
function openContent(event: NonNullable<Link['event']>, { componentId, ...context }: CtaContext) {
  if (isInternalLinkEventPlaylist(event)) {
    navigateToPlaylist(componentId, { playlistInfo: event });
    return;
  }
  const { id, playlistId, seasonId } = event;
  // An event whose type is not a known content type stops here and opens nothing.
  const type = Object.values(EContentType).find(known => known === event.type);
  if (!type) return;
  const isCast = castChunk.current?.startChromeCast({ id, type, live: event.live });
  // Casting replaces navigation on tablets alone. Without a loaded cast chunk `isCast` is
  // undefined, so navigation goes ahead.
  if (isCast && isTablet) return;
  navigateToVideoIfHasAccess(componentId, { ...context, id, type, playlistId, seasonId });
}
