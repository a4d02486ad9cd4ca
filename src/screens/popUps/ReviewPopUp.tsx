/*
 * Asks the user to rate the app and passes the answer to ReviewManager. Each way out calls close
 * of the pop-up hook with one of three handlers, which runs at once, before the closing animation
 * starts. Because close accepts only the first response, a double tap cannot report or rate twice.
 */
import { Animated, StyleSheet, View } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { Button } from '@/components/ui/Button';
import type { IconName } from '@/components/ui/Icon';
import { Logo } from '@/components/ui/Logo';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { VLKText } from '@/components/ui/VLKText';
import { startupConfig } from '@/config/device';
import type { NavigationProps } from '@/navigation';
import { ReviewManager } from '@/navigation/ReviewManager';
import { Analytics, AnalyticsEvents } from '@/services/analytics';
import { getLabel } from '@/services/translations';
import { isTablet } from '@/services/utilities';
import { Backdrop } from './Backdrop';
import { usePopUp } from './usePopUp';

const { ReviewEvents } = AnalyticsEvents;

/**
 * One character from this range is enough to count the question as Arabic. The pattern has no g
 * flag, so test() keeps no position between calls and the constant can be shared by all renders.
 */
const ARABIC = /[\u0600-\u06FF]/;

/**
 * Rates without sending the user to the store. It serves the negative choice directly and is also
 * the second half of postpone.
 */
function decline() {
  Analytics.track(ReviewEvents.POPUP_NEGATIVE_CLICK);
  ReviewManager.rateWithoutStore();
}

/**
 * The event is tracked before ReviewManager takes over, so the click is recorded ahead of anything
 * the rating itself reports.
 */
function accept() {
  Analytics.track(ReviewEvents.POPUP_POSITIVE_CLICK);
  ReviewManager.rateToStore();
}

/**
 * Closing without a choice counts as a refusal too, so it yields two events in this order:
 * ask-again, then negative.
 */
function postpone() {
  Analytics.track(ReviewEvents.POPUP_ASK_AGAIN_CLICK);
  decline();
}

export function ReviewPopUp({ componentId }: NavigationProps) {
  const { theme, appSettings } = useRealm();
  // The settings are kept per operating system, and displayName may be missing from them.
  const { displayName } = appSettings[startupConfig.os];
  const { close, animatedStyle } = usePopUp(componentId);
  const question = getLabel('reviewPromptHeading');
  // The mark follows the script of the question, not that of the app name. "Do you like" with the
  // name "Velk" gives "Do you like Velk?", while an Arabic question ends in the mirrored mark. The
  // backdrop gets this text as its label in any case, but the visible title is left out when there
  // is no name.
  const heading = `${question} ${displayName ?? ''}${ARABIC.test(question) ? '؟' : '?'}`;
  // Shared by the close button and the backdrop's close request, so both are reported alike.
  const handleClose = () => close({ onPress: postpone });

  return (
    <Backdrop label={heading} componentId={componentId} onRequestClose={handleClose}>
      <Animated.View style={[styles.frame, animatedStyle]}>
        <View style={styles.panel}>
          <View style={[styles.badge, { backgroundColor: theme.colors.primary }]}>
            <Logo style={styles.logo} />
          </View>
          {!!displayName && (
            <VLKText
              accessibilityRole="header"
              style={[styles.title, { fontFamily: theme.fonts.secondaryBoldName }]}
            >
              {heading.toUpperCase()}
            </VLKText>
          )}
          <View style={styles.choices}>
            <Choice
              icon="ThumbDown"
              text={getLabel('reviewPromptNegative')}
              color={StyleMetrics.MEDIUM_GREY_COLOR}
              onPress={() => close({ onPress: decline })}
            />
            <Choice
              icon="ThumbUp"
              text={getLabel('reviewPromptPositive')}
              color={StyleMetrics.BLACK_COLOR}
              onPress={() => close({ onPress: accept })}
            />
          </View>
        </View>
        <Button text={getLabel('close')} onPress={handleClose} style={styles.transparent} />
      </Animated.View>
    </Backdrop>
  );
}

interface ChoiceProps {
  icon: IconName;
  text: string;
  color: string;
  onPress: () => void;
}

/**
 * The colour is taken out of the props so that it can tint both icon and text; the rest goes to
 * Button unchanged. The styles are declared further down, which works because they are read only
 * on render, after the module has been evaluated.
 */
const Choice = ({ color, ...props }: ChoiceProps) => (
  <Button
    {...props}
    iconFill={color}
    iconWidth={40}
    iconHeight={40}
    style={[styles.transparent, styles.choice]}
    textContainerStyle={styles.choiceContent}
    textStyle={{ color }}
  />
);

/**
 * The badge's size, its corner radius, its overlap with the panel and the logo are all derived
 * from this number, so change it here only.
 */
const BADGE_SIZE = 80;

const styles = StyleSheet.create({
  // The padding keeps the badge inside the animated view, which Android would clip it to.
  frame: {
    width: isTablet ? '50%' : '70%',
    gap: StyleMetrics.GUTTER_SMALL,
    paddingTop: BADGE_SIZE / 2,
  },
  panel: {
    gap: StyleMetrics.GUTTER,
    paddingBottom: StyleMetrics.GUTTER,
    borderRadius: StyleMetrics.PADDING / 2,
    backgroundColor: StyleMetrics.WHITE_COLOR,
  },
  badge: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: BADGE_SIZE,
    height: BADGE_SIZE,
    marginTop: -BADGE_SIZE / 2,
    borderWidth: 3,
    borderRadius: BADGE_SIZE / 2,
    borderColor: StyleMetrics.WHITE_COLOR,
  },
  logo: { width: 0.8 * BADGE_SIZE, height: 0.5 * BADGE_SIZE },
  title: {
    paddingHorizontal: StyleMetrics.PADDING,
    color: StyleMetrics.BLACK_COLOR,
    fontSize: StyleMetrics.FONT_SIZE_TITLE,
    textAlign: 'center',
  },
  choices: { flexDirection: 'row', justifyContent: 'space-evenly' },
  choice: { width: '45%', paddingHorizontal: 0 },
  choiceContent: { flexDirection: 'column', gap: StyleMetrics.GUTTER_X_SMALL },
  transparent: {
    marginHorizontal: 0,
    marginBottom: 0,
    borderColor: 'transparent',
    backgroundColor: 'transparent',
  },
});
