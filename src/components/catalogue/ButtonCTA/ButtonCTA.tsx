/*
 * Renders a call-to-action button that reports each press to analytics and then hands the link to
 * `followLink`. The screen id, ad config and related videos are not used for rendering; they are
 * taken out of the button's props and passed on with the link.
 */
import { type ComponentProps, memo } from 'react';
import type { CtaData } from '@/api/contentModel';
import { Button } from '@/components/ui/Button';
import { Analytics, type AnalyticsEventName } from '@/services/analytics';
import { getLabel } from '@/services/translations';
import type { ValueOf } from '@/utils/valueOf';
import { type CtaContext, followLink } from './followLink';

export const CTAButtonTypes = { primary: 'CTA_PRIMARY', secondary: 'CTA_SECONDARY' } as const;
export type CTAButtonTypes = ValueOf<typeof CTAButtonTypes>;

export interface CtaTrackingData {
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
  // Spreading the caller's props first keeps them from replacing the style, text and press handler
  // below. An empty `ctaText` gives way to the translated label.
  return (
    <Button
      {...button}
      primary={type === CTAButtonTypes.primary}
      secondary={type === CTAButtonTypes.secondary}
      text={data.ctaText || getLabel('watchNow')}
      onPress={() => {
        // Runs before the link is followed, so the event is sent even if the link leads nowhere.
        Analytics.track(trackingData.name, { bucketId: trackingData.bucketId });
        followLink(data.link, { componentId, adConfig, relatedVideoPayload });
      }}
    />
  );
});
