/*
 * Lays out a hero's logo, title, description, tags and buttons in one aligned column that appears
 * with an entrance animation. Parts that are switched off or have no data are skipped. With inline
 * text, the column is placed over the image and is at least as high as it; otherwise it sits
 * below. Ad settings and the component id come from the section context and reach the buttons.
 */
import { View } from 'react-native';
import type { HeroData } from '@/api/contentModel';
import { useDimensions } from '@/components/contexts/DimensionContext';
import { useRealm } from '@/components/contexts/RealmContext';
import { useSectionContext } from '@/components/contexts/SectionContext';
import { useTextAlign } from '@/components/hooks/useTextAlign';
import { BodyText } from '@/components/ui/BodyText';
import { ButtonRow } from '@/components/ui/ButtonRow';
import { Entrance } from '@/components/ui/Entrance';
import { FixedRatioImage } from '@/components/ui/Image';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { VLKText } from '@/components/ui/VLKText';
import { AnalyticsEvents } from '@/services/analytics';
import { convertAlignmentToFlex } from '@/services/utilities';
import { ButtonCTA, CTAButtonTypes } from '../ButtonCTA';
import { Tagline } from '../ContentTag';
import { isEnabled, withInlineText } from './layout';
import { getPlacement, styles } from './styles';
import { TitleImage } from './TitleImage';

interface Props {
  data: HeroData;
  /**
   * Used only with inline text, as the minimum height of the block, so that its placement is
   * relative to the whole image. Longer text can still make it taller.
   */
  imageHeight: number;
}

const { CONTENT_PADDING, MAX_TABLET_CONTENT_WIDTH } = StyleMetrics;
/**
 * Kept outside the component, so Entrance receives the same starting point on every render.
 */
const START = { x: 0, y: -5, opacity: 0 };

/**
 * With box-none, the wrapper itself takes no touches while its children still do, so a swipe
 * beside the text is not blocked by the empty part of the block.
 */
export function HeroText({ data, imageHeight }: Props) {
  const { adConfig, componentId } = useSectionContext();
  // Limits the column below. With a padding of 20 and a limit of 600, a window of 400 gives
  // min(600, 360) = 360, and one of 1000 gives 600. The tags may be wider by both paddings, 400 in
  // the first case, which is the full window.
  const { width } = useDimensions();
  const { fonts } = useRealm().theme;
  const textAlign = useTextAlign(data.textAlignment);
  // Lines that span a whole tablet are hard to read. On a phone, long tags would widen the block.
  const maxWidth = Math.min(MAX_TABLET_CONTENT_WIDTH, width - 2 * CONTENT_PADDING);

  // A title image takes the place of the text title. The tag line is one comma-separated string
  // whose pieces are not trimmed, so 'Series, New' becomes 'Series' and ' New'.
  const { title = '', titleImage, channelLogo, description, tagline } = data;
  // Without heroComponentsDisplay the flags are undefined, which isEnabled treats as switched on.
  const { showTitle, showDescription, showPrimaryCta } = data.heroComponentsDisplay ?? {};
  // One flag governs both buttons: when it is off, the empty object leaves both undefined. A
  // button that is present still needs a ctaText to be drawn.
  const { primaryButton, secondaryButton } = isEnabled(showPrimaryCta) ? data : {};
  // Shared by both buttons and spread before the props that differ between them.
  const button = { adConfig, componentId, textStyle: { fontFamily: fonts.secondaryName } };

  return (
    <Entrance
      from={START}
      duration={500}
      pointerEvents="box-none"
      style={
        withInlineText
          ? [styles.overImage, getPlacement(data), { minHeight: imageHeight }]
          : styles.belowImage
      }
    >
      <View style={{ maxWidth, alignItems: convertAlignmentToFlex(data.textAlignment) }}>
        {channelLogo && (
          <FixedRatioImage
            source={{ uri: channelLogo }}
            width={width / 5}
            maxHeight={50}
            style={styles.image}
          />
        )}
        {isEnabled(showTitle) && titleImage && <TitleImage data={data} />}
        {isEnabled(showTitle) && !titleImage && title !== '' && (
          <VLKText
            accessibilityRole="header"
            numberOfLines={withInlineText ? 3 : 2}
            ellipsizeMode="tail"
            style={[styles.title, { fontFamily: fonts.primaryName, textAlign }]}
          >
            {title.toUpperCase()}
          </VLKText>
        )}
        {isEnabled(showDescription) && description && (
          <BodyText
            ellipsise
            numberOfLines={withInlineText ? 6 : 3}
            textAlign={textAlign}
            style={styles.description}
          >
            {description}
          </BodyText>
        )}
        {tagline && (
          <Tagline
            data={tagline.split(',')}
            fullWidth={false}
            scrollEnabled={false}
            // Tags run to the edges of the screen.
            containerStyle={[styles.tags, { maxWidth: maxWidth + 2 * CONTENT_PADDING }]}
          />
        )}
        <ButtonRow style={styles.buttons}>
          {primaryButton?.ctaText && (
            <ButtonCTA
              {...button}
              type={CTAButtonTypes.primary}
              data={primaryButton}
              trackingData={PRIMARY_TRACKING}
            />
          )}
          {secondaryButton?.ctaText && (
            <ButtonCTA
              {...button}
              type={CTAButtonTypes.secondary}
              data={secondaryButton}
              trackingData={SECONDARY_TRACKING}
            />
          )}
        </ButtonRow>
      </View>
    </Entrance>
  );
}

/**
 * These two are read only while the component renders, after the module has loaded, so they can
 * stand below it. Being constants, they also keep the same identity between renders.
 */
const PRIMARY_TRACKING = { name: AnalyticsEvents.SectionEvents.CTA_PRIMARY };
const SECONDARY_TRACKING = { name: AnalyticsEvents.SectionEvents.CTA_SECONDARY };
