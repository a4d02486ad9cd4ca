/*
 * Shows an ad's position and remaining time, with a skip button for ads that can be skipped. Both
 * numbers come from the ad progress in the playback state, and a press hands the skip to the
 * engine.
 */
import { StyleSheet, View } from 'react-native';
import type { Ad } from '@/platform/videoEngine/types';
import { getLabel } from '@/services/translations';
import { TextButton } from '../buttons';
import { colors, TOUCH_TARGET } from '../design';
import { formatTime } from '../formatTime';
import { usePlaybackState, usePlayer } from '../PlayerContext';
import { PlayerText } from '../PlayerText';

/** The ad's countdown and skip button, which stay when the controls fade. */
export function AdOverlay({ ad }: { ad: Ad }) {
  const { playback } = usePlayer();
  // Until progress is reported, the ad's full duration stands in. Rounding up shows 4.2 seconds as
  // 5, and at 0 the badge drops the time and keeps the name.
  const remaining = usePlaybackState(state =>
    Math.ceil(state.adProgress?.remaining ?? ad.duration),
  );
  // Null means that there is no skip button, while 0 means that the ad can be skipped now. The two
  // must stay distinct: 0.3 rounds up to 1, so the button stays disabled until the wait is really
  // over.
  const skippableIn = usePlaybackState(({ adProgress }) => {
    const seconds = adProgress?.skippableIn ?? null;
    return seconds === null ? null : Math.ceil(seconds);
  });
  const name = ad.count > 1 ? getLabel('adPosition', { ...ad }) : getLabel('ad');

  return (
    <View style={styles.row}>
      <View style={styles.badge}>
        <PlayerText variant="badge">
          {remaining > 0 ? `${name} · ${formatTime(remaining)}` : name}
        </PlayerText>
      </View>
      {skippableIn !== null && (
        <TextButton
          label={skippableIn ? getLabel('skipAdIn', { seconds: skippableIn }) : getLabel('skipAd')}
          isPrimary={skippableIn === 0}
          disabled={skippableIn > 0}
          onPress={() => playback.engine.current?.skipAd()}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: TOUCH_TARGET,
    paddingHorizontal: 10,
    pointerEvents: 'box-none',
  },
  badge: {
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 4,
    backgroundColor: colors.chip,
  },
});
