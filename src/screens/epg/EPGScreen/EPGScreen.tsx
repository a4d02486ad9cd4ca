/*
 * Shows the programme guide as one vertical scroll view around the EPG grid. Channels, loading and
 * error state come from the store; the grid calls fetch with a time range, and the dispatched
 * action brings new data back through the selectors. Pulling down calls refresh on the grid's
 * handle, and scroll offsets reach the grid through a signal instead of a prop value.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { PAGE_SIZES } from '@/api/pageSizes';
import { EPG, type EPGHandle } from '@/components/epg/EPG';
import { withScreenWrapper } from '@/components/shell/ScreenWrapper';
import { RefreshControl } from '@/components/ui/RefreshControl';
import { getStatusBarHeight, StyleMetrics } from '@/components/ui/StyleMetrics';
import type { Screens } from '@/config/screens';
import type { ScreenComponentProps } from '@/navigation';
import { getLabel } from '@/services/translations';
import { EPGActions } from '@/store/epg/actions';
import { EPGSelectors } from '@/store/epg/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { createSignal } from '@/utils/signal';
import { showProgramme } from './EPGSelectedProgramme';

/** The full-screen programme guide. */
function Guide({ componentId }: ScreenComponentProps<typeof Screens.EPG>) {
  const dispatch = useAppDispatch();
  const channels = useAppSelector(EPGSelectors.getChannelArray);
  const isFetching = useAppSelector(state => EPGSelectors.getState(state).isFetching);
  const hasFailed = useAppSelector(state => EPGSelectors.getState(state).error);
  const grid = useRef<EPGHandle>(null);
  // createSignal is passed uncalled, so React runs it for the first render and keeps that one
  // signal. Sending through it spares Guide a state update per scroll event.
  const [scrolled] = useState(createSignal<number>);
  // The top bar is transparent and overlaps the content, on iOS too.
  const paddingTop = Math.max(
    StyleMetrics.TOP_BAR_SCROLL_OFFSET + 30,
    getStatusBarHeight() + StyleMetrics.TOP_BAR_HEIGHT + StyleMetrics.GUTTER_SMALL,
  );

  // The request names the channels already in the store, a list that is empty until a first load
  // succeeds.
  function fetch(from: number, to: number, append: boolean) {
    const channel = channels.map(({ channelId }) => channelId);
    const request = { from, to, channel, rpp: PAGE_SIZES.guide };
    dispatch(append ? EPGActions.fetchNextProgrammes(request) : EPGActions.fetchRequest(request));
  }

  // Offsets sent to the grid are measured from the end of the top padding: with a padding of 120,
  // a scroll of 0 sends -120 and one of 150 sends 30. The pull control is never told of loading,
  // as isFetching goes to the grid.
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      contentInsetAdjustmentBehavior="never"
      contentContainerStyle={[styles.content, { paddingTop }]}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => scrolled.send(nativeEvent.contentOffset.y - paddingTop)}
      refreshControl={
        <RefreshControl
          refreshing={false}
          title={`${getLabel('loading')}...`}
          onRefresh={() => grid.current?.refresh()}
        />
      }
    >
      <EPG
        ref={grid}
        componentId={componentId}
        channels={channels}
        isFetching={isFetching}
        hasFailed={hasFailed}
        fetch={fetch}
        verticalScroll={scrolled.listen}
        onProgrammePress={showProgramme}
      />
    </ScrollView>
  );
}

export const EPGScreen = withScreenWrapper(Guide);

const styles = StyleSheet.create({
  content: { flexGrow: 1, minHeight: 220, paddingBottom: StyleMetrics.GUTTER },
});
