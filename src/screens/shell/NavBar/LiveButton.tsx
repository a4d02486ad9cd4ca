/*
 * Shows a badge for live events in the top bar. The count comes from the store, so the button
 * appears, changes or vanishes as the store is updated, and a press opens the live screen from the
 * parent component.
 */
import { StyleSheet } from 'react-native';
import { Icon } from '@/components/ui/Icon';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { Touchable } from '@/components/ui/Touchable';
import { Screens } from '@/config/screens';
import { TestIDs } from '@/config/testIDs';
import { navigate, type ScreenComponentProps } from '@/navigation';
import { Analytics, AnalyticsEvents } from '@/services/analytics';
import { getLabel } from '@/services/translations';
import { useAppSelector } from '@/store/hooks';
import { LiveEventSelectors } from '@/store/liveEvent/selectors';

/** Opens the live screen, and is hidden while nothing is live. */
export function LiveButton({
  parentComponentId,
}: ScreenComponentProps<typeof Screens.NAVBAR_LIVE_BUTTON>) {
  const count = useAppSelector(LiveEventSelectors.getTotalCount);
  // Only an exact zero hides the button. The return must stay below the selector hook, because
  // hooks have to run on every render.
  if (count === 0) return null;

  const openLive = () => {
    Analytics.track(AnalyticsEvents.LiveNowEvents.OPEN);
    navigate({ componentId: parentComponentId, screen: Screens.LIVE, title: getLabel('live') });
  };
  // A count of 12 reads "LIVE NOW (12)". A negative count still shows the button, but without a
  // number.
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

const styles = StyleSheet.create({
  // The margin matches the icons of the other top bar buttons.
  button: { marginEnd: StyleMetrics.GUTTER_SMALL },
  badge: { backgroundColor: StyleMetrics.ERROR_COLOR },
});
