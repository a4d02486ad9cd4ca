/*
 * Shows the promo held in the store as a card over the current screen and reports the user's
 * answer. Tapping the image, the title or the link button accepts; the other button and the
 * backdrop's close request dismiss. Both answers go through one function that hands its work to
 * the pop-up hook, which animates the card out, dismisses the overlay and only then runs that
 * work. Image, texts and link button appear only when the promo has them, so a promo without a
 * link still offers the dismiss button.
 */
import { useEffect } from 'react';
import { Animated, Pressable, ScrollView, View } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { Button } from '@/components/ui/Button';
import { AppImage } from '@/components/ui/Image';
import { VLKText } from '@/components/ui/VLKText';
import { TestIDs } from '@/config/testIDs';
import { dismissOverlay, type NavigationProps } from '@/navigation';
import { Analytics, AnalyticsEvents } from '@/services/analytics';
import { getLabel } from '@/services/translations';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { PromoActions } from '@/store/promo/slice';
import { Backdrop } from '../Backdrop';
import { usePopUp } from '../usePopUp';
import { openPromoLink } from './openPromoLink';
import { buildStyles } from './styles';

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
  // This return has to stay below the hooks, since React needs the same hooks in the same order on
  // each render, with or without a promo.
  if (!id) return null;

  // The id and link are those of the render in which the user answered, so a change of the promo
  // in the store during the closing animation does not alter what is sent or opened. A second
  // answer is dropped by close, so nothing here runs twice.
  const respond = (event: typeof CLICK | typeof DISMISS) =>
    close({
      onClosed() {
        dispatch(PromoActions.sendUserResponse({ id }));
        // Dismissing sends the same user response as accepting; only the link and the tracked
        // event differ.
        if (event === CLICK) openPromoLink(componentId, link);
        Analytics.track(event, { id });
      },
    });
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
