/*
 * Renders a banner made of a title, an optional description and up to two buttons, stacked in that
 * order. One alignment value passes from the banner to the title and description, where it places
 * both the text box and the lines inside it. The inline variant only changes the styles of the
 * container and the buttons. The bucket id goes into the tracking data of whichever buttons are
 * shown.
 */
import { StyleSheet, View } from 'react-native';
import { type CtaData, HorizontalAlignment } from '@/api/contentModel';
import { useRealm } from '@/components/contexts/RealmContext';
import { useTextAlign } from '@/components/hooks/useTextAlign';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { VLKText } from '@/components/ui/VLKText';
import { AnalyticsEvents } from '@/services/analytics';
import { convertAlignmentToFlex } from '@/services/utilities';
import { ButtonCTA, CTAButtonTypes } from './ButtonCTA';
import { getCardDimension, useTitleScale } from './Card';

interface Props {
  bucketId: string;
  componentId: string;
  title: string;
  description?: string;
  primaryCta?: CtaData;
  secondaryCta?: CtaData;
  /**
   * Left when omitted. It also positions the buttons, through alignItems on the banner, unless the
   * inline variant stretches them.
   */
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
  // Props common to both buttons. They are spread first, so the type, data and tracking data that
  // follow are set per button. When inline is false, the style array holds a false entry, which
  // React Native ignores.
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

interface BannerTitleProps {
  title: string;
  textAlign: HorizontalAlignment;
}

/**
 * The prop is renamed to alignment because the local textAlign holds the hook's result, which is
 * what the text style takes.
 */
function BannerTitle({ title, textAlign: alignment }: BannerTitleProps) {
  const { fonts } = useRealm().theme;
  // The base title size is multiplied by the scale from the hook: a scale of 1.5 on a size of 20
  // would give 30. The return for an empty title has to stay below the hooks, or their order would
  // change between renders.
  const fontSize = useTitleScale() * StyleMetrics.FONT_SIZE_TITLE;
  const textAlign = useTextAlign(alignment);
  if (!title) return null;
  return (
    <View style={[styles.title, { alignItems: convertAlignmentToFlex(alignment) }]}>
      <VLKText
        accessibilityRole="header"
        style={[styles.titleText, { fontFamily: fonts.primaryName, fontSize, textAlign }]}
      >
        {title.toUpperCase()}
      </VLKText>
    </View>
  );
}

interface BannerDescriptionProps {
  description: string;
  textAlign: HorizontalAlignment;
}

/**
 * Needs no check for an empty text, since the banner mounts it only for a non-empty description.
 * Longer texts are cut after six lines.
 */
function BannerDescription({ description, textAlign: alignment }: BannerDescriptionProps) {
  const { fonts } = useRealm().theme;
  const textAlign = useTextAlign(alignment);
  return (
    <View style={[styles.description, { alignItems: convertAlignmentToFlex(alignment) }]}>
      <VLKText
        numberOfLines={6}
        style={[styles.descriptionText, { fontFamily: fonts.primaryName, textAlign }]}
      >
        {description}
      </VLKText>
    </View>
  );
}

/**
 * Has to stay above the styles, which read these values as soon as the module loads.
 */
const { FONT_SIZE, FONT_SIZE_TITLE, GUTTER_SMALL, GUTTER_X_SMALL, PADDING } = StyleMetrics;

/**
 * The inline width is two thirds of a vertical card, so a card 300 wide gives 200. It is worked
 * out once at module load and does not follow later changes of the window size.
 */
const styles = StyleSheet.create({
  banner: { alignSelf: 'stretch' },
  inline: {
    flexGrow: 1,
    alignSelf: 'flex-start',
    width: (getCardDimension({ isHorizontal: false }).width * 2) / 3,
    paddingHorizontal: GUTTER_SMALL,
  },
  title: { marginBottom: FONT_SIZE_TITLE / 2 },
  titleText: { paddingTop: GUTTER_X_SMALL, color: StyleMetrics.WHITE_COLOR },
  description: { marginBottom: FONT_SIZE },
  descriptionText: {
    color: StyleMetrics.TEXT_COLOR,
    fontSize: FONT_SIZE,
    lineHeight: 1.3 * FONT_SIZE,
  },
  button: { marginHorizontal: 0 },
  inlineButton: { alignSelf: 'stretch', paddingHorizontal: PADDING / 2 },
});
