/*
 * Renders a button whose press first sends an analytics event and then follows the link in its
 * data. Section and external links lead straight to navigation, while content links are split
 * further into playlists and videos. A video may be handed to a cast session before the access
 * check decides about opening it. The button's context, such as the ad config, travels along this
 * path to the video.
 */
import { type ComponentProps, memo } from 'react';
import {
  type CtaData,
  CtaLinkTypes,
  EContentType,
  isInternalLinkEventPlaylist,
} from '@/api/contentModel';
import { castChunk } from '@/components/cast/chunk';
import { Button } from '@/components/ui/Button';
import { Screens } from '@/config/screens';
import { BOTTOM_TABS_HIDDEN, navigate, navigateToPlaylist, openLink } from '@/navigation';
import { navigateToVideoIfHasAccess } from '@/routing/accessGate';
import { Analytics, type AnalyticsEventName } from '@/services/analytics';
import { getLabel } from '@/services/translations';
import { isTablet } from '@/services/utilities';
import type { AdConfig, RelatedVideoPayload } from '@/store/video/types';
import type { ValueOf } from '@/utils/valueOf';

export const CTAButtonTypes = { primary: 'CTA_PRIMARY', secondary: 'CTA_SECONDARY' } as const;
export type CTAButtonTypes = ValueOf<typeof CTAButtonTypes>;

interface CtaTrackingData {
  /** The analytics event that each press sends. */
  name: AnalyticsEventName;
  bucketId?: string;
}

interface Props extends ComponentProps<typeof Button>, CtaContext {
  type: CTAButtonTypes;
  data: CtaData;
  trackingData: CtaTrackingData;
}

/** A call-to-action button that opens the link configured in the backend. */
export const ButtonCTA = memo(function ButtonCTA({
  type,
  data,
  trackingData,
  componentId,
  adConfig,
  relatedVideoPayload,
  ...button
}: Props) {
  // The remaining button props are spread first, so they cannot override the style, text or press
  // handler set here. An empty `ctaText` falls back to the translated label.
  return (
    <Button
      {...button}
      primary={type === CTAButtonTypes.primary}
      secondary={type === CTAButtonTypes.secondary}
      text={data.ctaText || getLabel('watchNow')}
      onPress={() => {
        // Tracked before the link is followed, so a press on a link that opens nothing is counted
        // too.
        Analytics.track(trackingData.name, { bucketId: trackingData.bucketId });
        followLink(data.link, { componentId, adConfig, relatedVideoPayload });
      }}
    />
  );
});

interface CtaContext {
  /** The screen that navigation starts from. */
  componentId: string;
  adConfig?: AdConfig;
  relatedVideoPayload?: RelatedVideoPayload;
}

type Link = CtaData['link'];

/**
 * Each link type needs its own field: a section its name, an external link its url, content its
 * event. If that field is missing or empty, or the type is another one, nothing happens.
 */
function followLink({ type, name, url, event }: Link, context: CtaContext) {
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

function openContent(event: NonNullable<Link['event']>, { componentId, ...context }: CtaContext) {
  if (isInternalLinkEventPlaylist(event)) {
    navigateToPlaylist(componentId, { playlistInfo: event });
    return;
  }
  const { id, playlistId, seasonId } = event;
  // Narrows the event's type to a known content type. An event of an unknown type is dropped here,
  // before casting or navigation.
  const type = Object.values(EContentType).find(known => known === event.type);
  if (!type) return;
  // Until the cast chunk is loaded, `current` is empty and `isCast` is undefined, so the video
  // goes on to the access check as usual.
  const isCast = castChunk.current?.startChromeCast({ id, type, live: event.live });
  // A started cast ends the press on tablets alone; on other devices navigation still follows.
  if (isCast && isTablet) return;
  navigateToVideoIfHasAccess(componentId, { ...context, id, type, playlistId, seasonId });
}
