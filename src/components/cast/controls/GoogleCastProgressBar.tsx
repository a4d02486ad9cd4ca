/*
 * Shows how far the cast video has played and lets the user seek in it. useCastProgress supplies
 * position, start and end in seconds, which become a fraction from 0 to 1 for the width of the
 * fill. A drag or a step goes the other way, from a fraction through toSeconds to seekTo.
 */
import { View } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { useLeftToRightRow } from '@/components/hooks/useLeftToRightRow';
import { formatTime } from '@/components/player/PlayerView/formatTime';
import { getSliderProps, useSliderDrag } from '@/components/ui/slider';
import { getLabel } from '@/services/translations';
import { clamp } from '@/utils/clamp';
import { DeviceManagerText } from './DeviceManagerText';
import { styles } from './styles';
import { useCastProgress } from './useCastProgress';

const STEP_SECONDS = 10;

interface Props {
  isLive?: boolean;
  /** Only a thin line, without the thumb, the times and seeking. */
  isLine?: boolean;
}

/** Follows the media on the receiver by itself. */
export function GoogleCastProgressBar({ isLive = false, isLine = false }: Props) {
  const primary = { backgroundColor: useRealm().theme.colors.primary };
  const row = useLeftToRightRow();
  const { progress, seekTo } = useCastProgress();
  // Until progress arrives the range is 0 to 0, so seeking and the divisions by its length first
  // check progress.
  const { position = 0, start = 0, end = 0 } = progress ?? {};
  // With start 100 and end 300, a fraction of 0.25 gives 150 seconds. The clamp keeps a drag past
  // either end of the track within the range.
  const toSeconds = (fraction: number) => start + clamp(fraction, 0, 1) * (end - start);
  const { dragged, handlers } = useSliderDrag(fraction => progress && seekTo(toSeconds(fraction)));
  // A drag under way wins over the polled position, so the thumb stays with the finger. Without
  // progress a live stream shows a full bar and other video an empty one.
  const fraction = progress
    ? clamp(dragged ?? (position - start) / (end - start), 0, 1)
    : Number(isLive);
  const fill = <View style={[primary, { width: `${fraction * 100}%` }]} />;
  // This return has to stay below the hooks, because React needs them to run in the same order on
  // each render.
  if (isLine) return <View style={[styles.line, row]}>{fill}</View>;

  // Turns steps into a fraction: in a range of 200 seconds one step adds 10 / 200 = 0.05, and a
  // negative count moves back.
  const step = (steps: number) =>
    progress && seekTo(toSeconds(fraction + (steps * STEP_SECONDS) / (end - start)));
  return (
    // Every touch ends here, because the sheet closes on a tap that no control takes.
    <View style={styles.progress} onStartShouldSetResponder={() => true}>
      <View
        {...handlers}
        {...getSliderProps(step)}
        aria-label={getLabel('playbackPosition')}
        aria-valuemin={Math.floor(start)}
        aria-valuemax={Math.floor(end)}
        aria-valuenow={Math.floor(toSeconds(fraction))}
        aria-valuetext={isLive ? getLabel('live') : formatTime(toSeconds(fraction))}
        style={styles.slider}
      >
        <View style={[styles.track, row]}>
          {fill}
          <View style={[styles.thumb, primary]} />
        </View>
      </View>
      <View style={[styles.times, row]}>
        <DeviceManagerText small>{!isLive && formatTime(toSeconds(fraction))}</DeviceManagerText>
        <DeviceManagerText small primary={isLive}>
          {isLive ? getLabel('live') : formatTime(end)}
        </DeviceManagerText>
      </View>
    </View>
  );
}
