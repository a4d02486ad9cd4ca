/*
 * Stacks up to three optional blocks in a fixed order: a line of tags, body text and a primary
 * button. A block whose data is missing or empty is left out, so the outer View may have no
 * children. The ad, video and component props matter only to the button and have no effect without
 * a call to action.
 */
import { View } from 'react-native';
import { type CtaData, HorizontalAlignment } from '@/api/contentModel';
import { useRealm } from '@/components/contexts/RealmContext';
import { useTextAlign } from '@/components/hooks/useTextAlign';
import { BodyText } from '@/components/ui/BodyText';
import { AnalyticsEvents } from '@/services/analytics';
import type { AdConfig, RelatedVideoPayload } from '@/store/video/types';
import { ButtonCTA, CTAButtonTypes } from '../ButtonCTA';
import { Tagline } from '../ContentTag';
import { styles } from './styles';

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

/**
 * Built once at module level, so the button receives the same object on every render.
 */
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
  // Both hooks run even when there is no text or button to style, because React needs the same
  // hook order on every render.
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
