import { StyleSheet, View } from 'react-native';
import { type CtaData, HorizontalAlignment } from '@/api/contentModel';
import { useRealm } from '@/components/contexts/RealmContext';
import { useTextAlign } from '@/components/hooks/useTextAlign';
import { BodyText } from '@/components/ui/BodyText';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { AnalyticsEvents } from '@/services/analytics';
import { isTablet } from '@/services/utilities';
import type { AdConfig, RelatedVideoPayload } from '@/store/video/types';
import { ButtonCTA, CTAButtonTypes } from './ButtonCTA';
import { Tagline } from './ContentTag';

interface Props {
  componentId: string;
  tagline?: readonly string[];
  bodyText?: string;
  ellipsise?: boolean;
  /** Ignored with a call to action, which limits the text to eight lines. */
  numberOfDescriptionLines?: number;
  cta?: CtaData;
  adConfig?: AdConfig;
  relatedVideoPayload?: RelatedVideoPayload;
}

const TRACKING_DATA = { name: AnalyticsEvents.PlaylistEvents.CTA_PRIMARY };

/** The tags, text and button under the title of a collection or an article. */
export function ContentDescription({
  componentId,
  tagline = [],
  bodyText,
  ellipsise = true,
  numberOfDescriptionLines,
  cta,
  adConfig,
  relatedVideoPayload,
}: Props) {
  const textAlign = useTextAlign(HorizontalAlignment.LEFT);
  const { fonts } = useRealm().theme;
  return (
    <View>
      {tagline.length > 0 && <Tagline data={tagline} containerStyle={styles.tagline} />}
      {!!bodyText && (
        <BodyText
          textType="regular"
          textAlign={textAlign}
          ellipsise={ellipsise}
          numberOfLines={cta ? 8 : numberOfDescriptionLines}
          style={styles.description}
        >
          {bodyText}
        </BodyText>
      )}
      {cta && (
        <ButtonCTA
          type={CTAButtonTypes.primary}
          data={cta}
          trackingData={TRACKING_DATA}
          componentId={componentId}
          adConfig={adConfig}
          relatedVideoPayload={relatedVideoPayload}
          style={styles.button}
          textStyle={{ fontFamily: fonts.secondaryName }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  tagline: { marginBottom: StyleMetrics.GUTTER_SMALL },
  description: {
    color: StyleMetrics.LONG_TEXT_COLOR,
    fontSize: StyleMetrics.FONT_SIZE,
    lineHeight: 1.3 * StyleMetrics.FONT_SIZE,
  },
  // On a tablet, a button as wide as the page would be a bar.
  button: { marginHorizontal: 0, ...(isTablet && { alignSelf: 'flex-start', minWidth: 200 }) },
});
