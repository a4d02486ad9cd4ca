/*
 * Puts together a title, an optional description and up to two buttons, aligned by one shared
 * value. The title part decides for itself whether there is anything to show, whereas the
 * description and buttons are left out here when their data is missing. The inline flag only
 * switches styles.
 */
import { View } from 'react-native';
import { type CtaData, HorizontalAlignment } from '@/api/contentModel';
import { AnalyticsEvents } from '@/services/analytics';
import { convertAlignmentToFlex } from '@/services/utilities';
import { ButtonCTA, CTAButtonTypes } from '../ButtonCTA';
import { BannerDescription } from './BannerDescription';
import { BannerTitle } from './BannerTitle';
import { styles } from './styles';

interface Props {
  /**
   * Sent with the tracking data of both buttons, next to the event name that tells primary from
   * secondary.
   */
  bucketId: string;
  componentId: string;
  title: string;
  description?: string;
  primaryCta?: CtaData;
  secondaryCta?: CtaData;
  textAlign?: HorizontalAlignment;
  /** The narrow variant of an inline row. */
  inline?: boolean;
}

const { CTA_PRIMARY, CTA_SECONDARY } = AnalyticsEvents.CarouselEvents;

/** Replaces the title of a featured or inline row. */
export function FeaturedBanner({
  bucketId,
  componentId,
  title,
  description,
  primaryCta,
  secondaryCta,
  textAlign = HorizontalAlignment.LEFT,
  inline = false,
}: Props) {
  // Spread into both buttons before their own props. The inline style comes after the base style,
  // so it wins where the two overlap.
  const button = { componentId, style: [styles.button, inline && styles.inlineButton] };
  return (
    <View
      style={[
        styles.banner,
        inline && styles.inline,
        { alignItems: convertAlignmentToFlex(textAlign) },
      ]}
    >
      <BannerTitle title={title} textAlign={textAlign} />
      {!!description && <BannerDescription description={description} textAlign={textAlign} />}
      {primaryCta && (
        <ButtonCTA
          {...button}
          type={CTAButtonTypes.primary}
          data={primaryCta}
          trackingData={{ name: CTA_PRIMARY, bucketId }}
        />
      )}
      {secondaryCta && (
        <ButtonCTA
          {...button}
          type={CTAButtonTypes.secondary}
          data={secondaryCta}
          trackingData={{ name: CTA_SECONDARY, bucketId }}
        />
      )}
    </View>
  );
}
