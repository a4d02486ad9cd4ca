/*
 * Shows the promo in the store as a card over the dimmed app, and sends the user's answer.
 * Accepting and dismissing share one path: the pop-up closes first, and then the response is
 * dispatched, an accepted link is opened and the event is tracked. The store owns the content, so
 * the overlay also dismisses itself when the promo disappears from there. An image, a title, a
 * description and a link are each optional, and the card leaves out what is missing.
 */
import { useEffect } from 'react';
import { Animated, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import type { PromoNotification } from '@/api/promo';
import { useRealm } from '@/components/contexts/RealmContext';
import { Button } from '@/components/ui/Button';
import { AppImage } from '@/components/ui/Image';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { VLKText } from '@/components/ui/VLKText';
import { BOLD } from '@/config/boldWeight';
import { TestIDs } from '@/config/testIDs';
import {
  dismissOverlay,
  type NavigationProps,
  navigateToPlaylist,
  navigateToVideo,
  openLink,
} from '@/navigation';
import { Analytics, AnalyticsEvents } from '@/services/analytics';
import type { RealmTheme } from '@/services/realm';
import { getLabel } from '@/services/translations';
import { isTablet } from '@/services/utilities';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { PromoActions } from '@/store/promo/slice';
import { Backdrop } from './Backdrop';
import { usePopUp } from './usePopUp';

const { CLICK, DISMISS } = AnalyticsEvents.PromoEvents;

export function PromoPopUp({ componentId }: NavigationProps) {
  const { id, image, title, description, cta, link } = useAppSelector(state => state.data.promo);
  const dispatch = useAppDispatch();
  const styles = buildStyles(useRealm().theme);
  const { close, animatedStyle } = usePopUp(componentId);

  // A log-out clears the promo, and an empty overlay would still block touches.
  useEffect(() => {
    if (!id) dismissOverlay(componentId);
  }, [id, componentId]);
  // Must stay below the hooks, because React needs the same hooks on each render. The effect above
  // still runs after this empty render and removes the overlay.
  if (!id) return null;

  const respond = (event: typeof CLICK | typeof DISMISS) =>
    close({
      // The steps wait until the pop-up has closed, so that a new screen does not open beneath it.
      // `id` and `link` come from the render in which the user answered, so they still hold if the
      // store changes meanwhile.
      onClosed() {
        // Sent for both answers and without telling them apart. The choice itself goes to the
        // analytics event below.
        dispatch(PromoActions.sendUserResponse({ id }));
        if (event === CLICK) openPromoLink(componentId, link);
        Analytics.track(event, { id });
      },
    });
  // The image and the title call this too, even if the promo has no link. The pop-up then closes
  // and the click is tracked, but no screen opens.
  const accept = () => respond(CLICK);
  const dismiss = () => respond(DISMISS);

  return (
    <Backdrop
      label={title || getLabel('moreInfo')}
      componentId={componentId}
      onRequestClose={dismiss}
    >
      <Animated.View style={[styles.card, animatedStyle]} testID={TestIDs.PROMO_POP_UP_SCREEN}>
        {!!image && (
          // Screen readers use the button, which does the same.
          <Pressable onPress={accept} accessible={false} tabIndex={-1} style={styles.imageFrame}>
            <AppImage source={{ uri: image }} resizeMode="cover" style={styles.image} />
          </Pressable>
        )}
        {!!(title || description) && (
          <View style={styles.texts}>
            {!!title && (
              <VLKText onPress={accept} accessibilityRole="header" style={styles.title}>
                {title.toUpperCase()}
              </VLKText>
            )}
            {!!description && (
              <ScrollView tabIndex={0} style={styles.descriptionArea}>
                <VLKText style={styles.description}>{description}</VLKText>
              </ScrollView>
            )}
          </View>
        )}
        <View style={styles.buttons}>
          {link && <Button primary fullWidth text={cta} onPress={accept} style={styles.button} />}
          <Button
            text={getLabel('dismiss')}
            onPress={dismiss}
            style={[styles.button, styles.dismiss]}
            textStyle={styles.dismissText}
          />
        </View>
      </Animated.View>
    </Backdrop>
  );
}

/**
 * A content link takes precedence over a URL. The type decides where it leads, and a type other
 * than the three below opens nothing, without falling back to `linkUrl`. For example, a link with
 * a VOD and a URL opens the video alone.
 */
function openPromoLink(componentId: string, link: PromoNotification['link']) {
  if (link?.contentLink) {
    const { contentId: id, type } = link.contentLink;
    if (type === 'PLAYLIST') navigateToPlaylist(componentId, { playlistInfo: { id, type } });
    if (type === 'VOD' || type === 'LIVE') navigateToVideo(componentId, { id, type });
  } else if (link?.linkUrl) {
    openLink(componentId, { link: link.linkUrl }, true);
  }
}

/**
 * The sizes depend on the window and the device. On a phone 400 wide the card is 360 wide, and its
 * image 360 / 1.5 = 240 high. With a device height of 800 the description scrolls beyond 200 on a
 * phone and beyond 160 on a tablet. The card's hidden overflow is what clips the image and the
 * buttons to its rounded corners.
 */
const buildStyles = ({ fonts }: RealmTheme) =>
  StyleSheet.create({
    card: {
      width: isTablet ? '50%' : '90%',
      maxHeight: '90%',
      overflow: 'hidden',
      borderRadius: StyleMetrics.PADDING / 2,
      // A white card would show as a fringe around the image's corners.
      backgroundColor: StyleMetrics.DARK_GREY_COLOR,
    },
    // In a low window the image is cropped, so that the buttons stay on screen.
    imageFrame: { flexShrink: 1, justifyContent: 'center', overflow: 'hidden' },
    image: { width: '100%', aspectRatio: 1.5 },
    texts: {
      gap: StyleMetrics.GUTTER_SMALL,
      padding: StyleMetrics.PADDING,
      backgroundColor: StyleMetrics.WHITE_COLOR,
    },
    title: {
      color: StyleMetrics.BLACK_COLOR,
      fontFamily: fonts.secondaryName,
      fontSize: 1.2 * StyleMetrics.FONT_SIZE_TITLE,
      fontWeight: BOLD,
    },
    descriptionArea: { maxHeight: StyleMetrics.DEVICE_HEIGHT / (isTablet ? 5 : 4) },
    description: {
      color: StyleMetrics.BLACK_COLOR,
      fontFamily: fonts.secondaryName,
      fontSize: StyleMetrics.FONT_SIZE,
    },
    buttons: {
      flexDirection: 'row',
      justifyContent: 'flex-end',
      backgroundColor: StyleMetrics.WHITE_COLOR,
    },
    button: { marginHorizontal: 0, marginBottom: 0, borderRadius: 0 },
    dismiss: {
      backgroundColor: StyleMetrics.DISABLED_BUTTON_COLOR,
      borderColor: StyleMetrics.DISABLED_BUTTON_COLOR,
    },
    dismissText: { color: StyleMetrics.DARK_GREY_COLOR },
  });
