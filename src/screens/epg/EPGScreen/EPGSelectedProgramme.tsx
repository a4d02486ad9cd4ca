/*
 * Shows a pressed programme in an action sheet and lets the user watch it, if it is live or can
 * still be caught up on. showProgramme opens the sheet with the programme's data as props. While
 * it is open, the current time decides whether the watch button is there. A press first closes the
 * sheet and then, from the closing callback, goes through the access check to the video. The
 * colours follow the theme and the live state, and a long description scrolls between two fades.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { EContentType } from '@/api/contentModel';
import { mix, white, withOpacity } from '@/assets/colours';
import { images } from '@/assets/images';
import { useDimensions } from '@/components/contexts/DimensionContext';
import { useRealm } from '@/components/contexts/RealmContext';
import { canCatchUp } from '@/components/epg/canCatchUp';
import { EPGChannelLogo } from '@/components/epg/EPGChannelLogo';
import type { EPGProgrammePress } from '@/components/epg/EPGProgramme';
import { useNow } from '@/components/epg/useNow';
import { Button } from '@/components/ui/Button';
import { Gradient } from '@/components/ui/Gradient';
import { ProgressiveImage } from '@/components/ui/Image';
import { perTheme } from '@/components/ui/perTheme';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { VLKText } from '@/components/ui/VLKText';
import { type ActionSheetContentProps, NavigationState, showActionSheet } from '@/navigation';
import { navigateToVideoIfHasAccess } from '@/routing/accessGate';
import { getTime } from '@/services/dates';
import { getLabel } from '@/services/translations';

type Props = EPGProgrammePress & ActionSheetContentProps;

/**
 * The sheet's own props, such as onPressClose, are not passed here; they come from the action
 * sheet that renders the component.
 */
export const showProgramme = (programme: EPGProgrammePress) =>
  showActionSheet(EPGSelectedProgramme, { ...programme, withCloseButton: true });

/** The sheet with a programme's details. */
export function EPGSelectedProgramme({ componentId, onPressClose, ...programme }: Props) {
  const { id, eventId, isLive, startDate, endDate, title, description, thumbnailUrl } = programme;
  const { theme, settings } = useRealm();
  const styles = buildStyles(theme);
  // This value moves on while the sheet is open, so the button can go away without any action by
  // the user.
  const now = useNow();
  // A live programme needs no DVR. Any other needs DVR, a start strictly before now and a place in
  // the catch-up window: if that is one hour, a start 30 minutes ago passes and one 60.5 minutes
  // ago does not.
  const canWatch = isLive || (settings.hasDvr && startDate < now && canCatchUp(startDate, now));
  // Equal parts of the background and a translucent white, so that white text stays legible.
  const whiteOpacity = isLive ? 0.6 : 0.3;
  // White's share is half its opacity, 0.3 for a live programme and 0.15 otherwise, so a live
  // sheet is the lighter one.
  const backgroundColor = mix(theme.colors.background, StyleMetrics.WHITE_COLOR, whiteOpacity / 2);

  // A live programme is opened without a resume position, while one to catch up on resumes at its
  // own start date.
  function watch() {
    // Without an event id there is no video to open, so a press does nothing and the sheet stays
    // open.
    if (!eventId) return;
    // The sheet has closed by then, so a sign-in screen must be pushed from the screen below.
    onPressClose(() =>
      navigateToVideoIfHasAccess(NavigationState.componentId ?? componentId, {
        id: eventId,
        type: EContentType.LIVE,
        programmeId: id,
        resumePosition: isLive ? undefined : startDate,
      }),
    );
  }

  // Title, thumbnail and description are optional and take no room when empty. The description
  // brings its own vertical padding, so without it the footer gets extra space on top.
  return (
    <View style={[styles.sheet, { backgroundColor }]}>
      <EPGChannelLogo logoUrl={programme.channelLogoUrl} name={programme.channelName} />
      <View style={styles.header}>
        {!!thumbnailUrl && (
          <ProgressiveImage
            source={{ uri: thumbnailUrl }}
            placeholder={images.videoPlaceholder}
            width={2 * StyleMetrics.DETAILED_CARD_IMAGE_WIDTH}
            height={2 * StyleMetrics.DETAILED_CARD_IMAGE_HEIGHT}
            style={styles.image}
          />
        )}
        <View style={styles.texts}>
          {!!title && (
            <VLKText accessibilityRole="header" style={styles.title}>
              {title}
            </VLKText>
          )}
          <VLKText style={styles.details}>{`${getTime(startDate)} - ${getTime(endDate)}`}</VLKText>
        </View>
      </View>
      {!!description && <Description text={description} backgroundColor={backgroundColor} />}
      {canWatch && (
        <View style={[styles.footer, !description && styles.footerWithoutDescription]}>
          <Button primary style={styles.button} text={getLabel('watchNow')} onPress={watch} />
        </View>
      )}
    </View>
  );
}

/**
 * Takes at most half the window height and scrolls beyond that. The two fades lie over the scroll
 * view and turn from the solid sheet colour at the outer edge to clear, so they must get the same
 * backgroundColor as the sheet or they would show as bands.
 */
function Description({ text, backgroundColor }: { text: string; backgroundColor: string }) {
  const styles = buildStyles(useRealm().theme);
  const { height } = useDimensions();
  // The clear end is the sheet colour at opacity 0, so the gradient changes in opacity and not in
  // hue.
  const [clear, dense] = [withOpacity(backgroundColor, 0), withOpacity(backgroundColor, 0.8)];
  return (
    <View style={[styles.description, { maxHeight: height / 2 }]}>
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.descriptionContent}>
        <VLKText style={styles.details}>{text}</VLKText>
      </ScrollView>
      <View style={[styles.fade, { top: 0 }]}>
        <Gradient colors={[backgroundColor, dense, clear]} />
      </View>
      <View style={[styles.fade, { bottom: 0 }]}>
        <Gradient colors={[clear, dense, backgroundColor]} />
      </View>
    </View>
  );
}

const { ACTION_SHEET_PADDING, FONT_SIZE, FONT_SIZE_SMALL, GUTTER_SMALL } = StyleMetrics;
/**
 * Serves as the height of a fade and as the vertical padding of the description, so that the first
 * and last lines are clear of the fades when scrolled to either end.
 */
const FADE_HEIGHT = 20;
/**
 * Kept free at the end of the header, so that a long title does not run under the close button.
 */
const CLOSE_BUTTON_SPACE = 30;

/**
 * The sheet and the description may both shrink, so a long text scrolls instead of pushing the
 * button out. The footer's automatic top margin moves the button to the bottom when the content is
 * shorter than the minimum height. The fades ignore touches, which then reach the scroll view
 * beneath.
 */
const buildStyles = perTheme(({ fonts }) =>
  StyleSheet.create({
    sheet: {
      flexShrink: 1,
      minHeight: 180,
      paddingTop: StyleMetrics.GUTTER_X_SMALL,
      paddingHorizontal: ACTION_SHEET_PADDING,
      paddingBottom: Math.max(StyleMetrics.BOTTOM_SPACE_HEIGHT, ACTION_SHEET_PADDING),
    },
    header: { flexDirection: 'row', alignItems: 'center', paddingEnd: CLOSE_BUTTON_SPACE },
    image: {
      width: StyleMetrics.DETAILED_CARD_IMAGE_WIDTH,
      height: StyleMetrics.DETAILED_CARD_IMAGE_HEIGHT,
      marginEnd: GUTTER_SMALL,
      borderRadius: StyleMetrics.BORDER_RADIUS,
      overflow: 'hidden',
    },
    texts: { flex: 1, alignItems: 'flex-start' },
    title: {
      color: StyleMetrics.WHITE_COLOR,
      fontFamily: fonts.primaryName,
      fontSize: FONT_SIZE,
      lineHeight: 1.4 * FONT_SIZE,
    },
    details: {
      color: white(0.8),
      fontFamily: fonts.secondaryName,
      fontSize: FONT_SIZE_SMALL,
      lineHeight: 1.3 * FONT_SIZE_SMALL,
    },
    description: { flexShrink: 1 },
    descriptionContent: { alignItems: 'flex-start', paddingVertical: FADE_HEIGHT },
    fade: { position: 'absolute', width: '100%', height: FADE_HEIGHT, pointerEvents: 'none' },
    button: { marginHorizontal: 0, marginBottom: 0 },
    footer: { marginTop: 'auto' },
    footerWithoutDescription: { paddingTop: StyleMetrics.GUTTER },
  }),
);
