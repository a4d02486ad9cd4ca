import { useRef, useState } from 'react';
import { type GestureResponderEvent, View, type ViewProps } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { useLeftToRightRow } from '@/components/hooks/useLeftToRightRow';
import { getSliderProps } from '@/components/player/PlayerView/controls/sliderProps';
import { formatTime } from '@/components/player/PlayerView/formats';
import { getLabel } from '@/services/translations';
import { DeviceManagerText } from './DeviceManagerText';
import { styles } from './styles';
import { useCastProgress } from './useCastProgress';

const STEP_SECONDS = 10;

const clamp = (fraction: number) => Math.min(1, Math.max(0, fraction));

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
  const { position = 0, start = 0, end = 0 } = progress ?? {};
  const toSeconds = (fraction: number) => start + clamp(fraction) * (end - start);
  const { dragged, handlers } = useDrag(fraction => progress && seekTo(toSeconds(fraction)));
  const fraction = progress ? clamp(dragged ?? (position - start) / (end - start)) : Number(isLive);
  const fill = <View style={[primary, { width: `${fraction * 100}%` }]} />;
  if (isLine) return <View style={[styles.line, row]}>{fill}</View>;

  const step = (direction: number) =>
    progress && seekTo(toSeconds(fraction + (direction * STEP_SECONDS) / (end - start)));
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

/** `dragged` is the fraction of the view's width under the finger. */
function useDrag(onRelease: (fraction: number) => void) {
  const [dragged, setDragged] = useState<number>();
  const frame = useRef({ left: 0, width: 1 }).current;
  const getFraction = ({ nativeEvent }: GestureResponderEvent) =>
    (nativeEvent.pageX - frame.left) / frame.width;

  const handlers: ViewProps = {
    onLayout({ nativeEvent }) {
      frame.width = nativeEvent.layout.width;
    },
    onStartShouldSetResponder: () => true,
    onResponderTerminationRequest: () => false,
    onResponderGrant(event) {
      frame.left = event.nativeEvent.pageX - event.nativeEvent.locationX;
      setDragged(getFraction(event));
    },
    onResponderMove: event => setDragged(getFraction(event)),
    onResponderTerminate: () => setDragged(undefined),
    onResponderRelease(event) {
      setDragged(undefined);
      onRelease(getFraction(event));
    },
  };
  return { dragged, handlers };
}
