/*
 * Counts down to the next playlist item and then starts it, unless the user plays it sooner or
 * cancels. The seconds in state drive the timer, the heading and the progress bar on the
 * thumbnail. Once the caller sets isLoading, the count stops and a spinner replaces the two
 * buttons. The component never hides itself, so the caller has to remove it after a cancel.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStableCallback } from '@/components/hooks/useStableCallback';
import { Announcement } from '@/components/ui/Announcement';
import { Loader } from '@/components/ui/Loader';
import { getLabel } from '@/services/translations';
import { TextButton } from '../buttons';
import { BackButton } from '../controls/frameButtons';
import { getEdgeMargin, TOUCH_TARGET, toPadding } from '../design';
import { ItemThumbnail } from '../ItemThumbnail';
import { usePlayer } from '../PlayerContext';
import { PlayerText } from '../PlayerText';
import type { PlaylistItem } from '../types';

const COUNTDOWN_SECONDS = 10;

interface Props {
  item: PlaylistItem;
  /** The item has been requested, and replaces the player as soon as it has loaded. */
  isLoading: boolean;
  /**
   * Called by the button and also by the countdown when it reaches zero.
   */
  onPlay(): void;
  onCancel(): void;
}

export function UpNextCountdown({ item, isLoading, onPlay, onCancel }: Props) {
  const { translations, theme, safeArea, isCompact, isMiniature } = usePlayer();
  const [seconds, setSeconds] = useState(COUNTDOWN_SECONDS);
  // The effect below depends on this function, so a new one on each render would keep restarting
  // the current second.
  const play = useStableCallback(onPlay);

  // Each second is its own timeout: it lowers the state, which runs the effect again, until 0
  // calls play instead of setting another. The cleanup cancels the pending step when loading
  // begins or the component unmounts. Loading keeps the seconds reached, so the count would go on
  // from there.
  useEffect(() => {
    if (isLoading) return;
    if (seconds === 0) return play();
    const timer = setTimeout(() => setSeconds(seconds - 1), 1000);
    return () => clearTimeout(timer);
  }, [isLoading, seconds, play]);

  const heading = (
    <PlayerText variant="caption" style={styles.heading}>
      {`${translations.player_up_next_title ?? ''} · ${seconds}`}
    </PlayerText>
  );
  // The mini player has room for the heading only, but the effect above still runs, so the next
  // item starts there too.
  if (isMiniature) return <View style={styles.view}>{heading}</View>;

  // The bar's width in percent, growing from the left: with 7 seconds left it is 100 * 3 / 10 =
  // 30, and it reaches 100 at zero.
  const elapsed = (100 * (COUNTDOWN_SECONDS - seconds)) / COUNTDOWN_SECONDS;
  return (
    <View style={styles.view}>
      <Announcement message={`${translations.player_up_next_title ?? ''}: ${item.title ?? ''}`} />
      <View style={[styles.card, isCompact && styles.compactCard]}>
        <ItemThumbnail item={item} width={isCompact ? 128 : 224}>
          <View
            style={[
              styles.bar,
              { width: `${elapsed}%`, backgroundColor: theme.colors.accentColor },
            ]}
          />
        </ItemThumbnail>
        <View style={styles.texts}>
          {heading}
          <PlayerText variant="title" numberOfLines={2} style={!isCompact && styles.largeTitle}>
            {item.title}
          </PlayerText>
        </View>
      </View>
      <View style={styles.actions}>
        {isLoading ? (
          <Loader size={32} color={theme.colors.accentColor} />
        ) : (
          <>
            <TextButton label={translations.player_up_next_cancel} onPress={onCancel} />
            <TextButton icon="Play" label={getLabel('playNext')} isPrimary onPress={onPlay} />
          </>
        )}
      </View>
      <View style={[styles.corner, toPadding(safeArea, getEdgeMargin(isCompact))]}>
        <BackButton />
      </View>
    </View>
  );
}

/**
 * Digits of equal width keep the heading from shifting as the number changes, and the minimum size
 * of the actions row limits the jump when the spinner replaces the buttons.
 */
const styles = StyleSheet.create({
  view: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    backgroundColor: 'rgba(0,0,0,0.8)',
  },
  card: { flexDirection: 'row', alignItems: 'center', gap: 16, maxWidth: 480 },
  compactCard: { gap: 12, maxWidth: '76%', marginTop: 16 },
  texts: { flexShrink: 1, alignItems: 'flex-start', gap: 4 },
  heading: { fontVariant: ['tabular-nums'] },
  largeTitle: { fontSize: 22 },
  bar: { position: 'absolute', left: 0, bottom: 0, height: 3 },
  actions: { flexDirection: 'row', gap: 12, minWidth: TOUCH_TARGET, minHeight: TOUCH_TARGET },
  corner: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
});
