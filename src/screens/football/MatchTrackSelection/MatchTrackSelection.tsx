/*
 * Requests the live data of a match and lays out the two views that show it. They get the id and
 * not the data: the dispatched request fills the store, from which `TrackHeader` reads the match
 * by the same id.
 */
import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { MatchCentre } from '@/components/football/MatchCentre';
import { withScreenWrapper } from '@/components/shell/ScreenWrapper';
import { getStatusBarHeight } from '@/components/ui/StyleMetrics';
import type { Screens } from '@/config/screens';
import type { ScreenComponentProps } from '@/navigation';
import { FootballLiveStatActions } from '@/store/footballLiveStat/actions';
import { useAppDispatch } from '@/store/hooks';
import { TrackHeader } from './TrackHeader';

/** One match: its streams or videos, above its match centre. */
export const MatchTrackSelection = withScreenWrapper(
  ({ componentId, matchId }: ScreenComponentProps<typeof Screens.MATCH_TRACK_SELECTION>) => {
    const dispatch = useAppDispatch();
    // Runs before the first paint, so that the empty states never flash.
    useLayoutEffect(() => {
      // A changed id sends a new request, and without an id none is sent. The header must
      // therefore cope with a match that never arrives, and shows its notice then.
      if (matchId) dispatch(FootballLiveStatActions.fetchRequest({ matchId }));
    }, [dispatch, matchId]);

    return (
      <View style={[styles.screen, { paddingTop: getStatusBarHeight() }]}>
        <TrackHeader componentId={componentId} matchId={matchId} />
        <MatchCentre componentId={componentId} matchId={matchId ?? ''} />
      </View>
    );
  },
  { showDeviceManager: true, topbarGradient: false },
);

const styles = StyleSheet.create({ screen: { flex: 1 } });
