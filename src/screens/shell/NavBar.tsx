/*
 * Supplies three parts of the top bar: a live button, the realm's logo and a general icon button.
 * LiveButton takes the number of live events and the last error from the store, and opens the live
 * screen within the stack of its parent component. The other two hold no state.
 */
import { StyleSheet, View } from 'react-native';
import { images } from '@/assets/images';
import { useScreenEvents } from '@/components/hooks/useScreenEvents';
import { ButtonIcon } from '@/components/ui/ButtonIcon';
import { Icon } from '@/components/ui/Icon';
import { FixedRatioImage, getImageSource } from '@/components/ui/Image';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { Touchable } from '@/components/ui/Touchable';
import { Screens } from '@/config/screens';
import { TestIDs } from '@/config/testIDs';
import { customisation, navigate, type ScreenComponentProps } from '@/navigation';
import { Analytics, AnalyticsEvents } from '@/services/analytics';
import { getLabel } from '@/services/translations';
import { dispatchFetchLiveEvents } from '@/store';
import { useAppSelector } from '@/store/hooks';
import { LiveEventSelectors } from '@/store/liveEvent/selectors';

/** Opens the live screen, and is hidden while nothing is live. */
export function LiveButton({
  parentComponentId,
}: ScreenComponentProps<typeof Screens.NAVBAR_LIVE_BUTTON>) {
  const count = useAppSelector(LiveEventSelectors.getTotalCount);
  const hasFailed = useAppSelector(state => state.liveEvent.error);
  // This hook stands before the early return because hooks must run in the same order on every
  // render. It also lets a button that is hidden by a count of zero fetch again when its screen
  // appears after a failure.
  useScreenEvents(parentComponentId, {
    didAppear() {
      if (hasFailed) dispatchFetchLiveEvents();
    },
  });
  // Only an exact zero hides the button, so a negative count still shows it.
  if (count === 0) return null;

  const openLive = () => {
    Analytics.track(AnalyticsEvents.LiveNowEvents.OPEN);
    navigate({ componentId: parentComponentId, screen: Screens.LIVE, title: getLabel('live') });
  };
  // The number is added for positive counts only: 12 gives "LIVE NOW (12)" and -1 gives "LIVE
  // NOW".
  const text = getLabel('liveNow').toUpperCase();
  return (
    <Touchable
      onPress={openLive}
      hitSlop={StyleMetrics.HIT_SLOP}
      accessibilityRole="button"
      testID={TestIDs.LIVE_NOW_BUTTON}
      style={styles.button}
    >
      <Icon icon={count > 0 ? `${text} (${count})` : text} style={styles.badge} />
    </Touchable>
  );
}

/**
 * Shared by the image and its box, so that both keep the same width.
 */
const LOGO_WIDTH = 120;

/** The realm's logo in the middle of the top bar. */
export const NavBarCenterLogo = () => (
  <View style={[styles.box, customisation.left && styles.centered]}>
    <FixedRatioImage
      source={getImageSource({ source: images.logo })}
      width={LOGO_WIDTH}
      maxHeight={36}
      resizeMode="contain"
      resizeMethod="resize"
    />
  </View>
);

type NavbarIconButtonProps = ScreenComponentProps<typeof Screens.NAVBAR_ICON_BUTTON>;

/**
 * The icon measures 32 by 32 unless the caller passes a size.
 */
export const NavbarIconButton = ({
  icon,
  label,
  onPress,
  height = 32,
  width = 32,
}: NavbarIconButtonProps) => (
  <ButtonIcon
    icon={icon}
    label={label}
    onPress={onPress}
    height={height}
    width={width}
    style={styles.iconButton}
  />
);

/**
 * The centered style applies only when customisation.left is truthy. Otherwise the logo stays at
 * the start of its box and is centred only vertically.
 */
const styles = StyleSheet.create({
  // The margin matches the icons of the other top bar buttons.
  button: { marginEnd: StyleMetrics.GUTTER_SMALL },
  badge: { backgroundColor: StyleMetrics.ERROR_COLOR },
  box: { width: LOGO_WIDTH, flex: 1, justifyContent: 'center' },
  centered: { alignItems: 'center' },
  iconButton: { marginHorizontal: 8 },
});
