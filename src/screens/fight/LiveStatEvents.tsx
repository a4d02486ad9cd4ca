/*
 * Lists the events from the store under two headings and opens an event when its row is pressed.
 * The list sends its request through useFetchOnVisit and again when pulled to refresh, and both
 * use the same action. Results, the loading flag and the error come back through selectors, so the
 * component keeps no copy of them. Headings are not items of the list: each row gets its own from
 * a comparison with the row before it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { FightEvent } from '@/api/liveStat';
import { useRealm } from '@/components/contexts/RealmContext';
import { useFetchOnVisit } from '@/components/hooks/useFetchOnVisit';
import { useScrollToTop } from '@/components/hooks/useScrollToTop';
import { BelowTopBar } from '@/components/shell/BelowTopBar';
import { EnhancedFlatList } from '@/components/shell/EnhancedFlatList';
import { withScreenWrapper } from '@/components/shell/ScreenWrapper';
import { perTheme } from '@/components/ui/perTheme';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { Touchable } from '@/components/ui/Touchable';
import { VLKText } from '@/components/ui/VLKText';
import { Screens } from '@/config/screens';
import { navigate, type ScreenComponentProps } from '@/navigation';
import { getLabel, type LabelKey } from '@/services/translations';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { LiveStatActions } from '@/store/liveStat/actions';
import { LiveStatSelectors } from '@/store/liveStat/selectors';
import type { ListedEvent } from '@/store/liveStat/types';
import { LiveNow } from './Badges';
import { NO_LIVE_STATS } from './noLiveStats';

/**
 * Gives a heading only where a group starts, and expects past events to follow the others. Two
 * coming events and then two past ones yield 'upNext', nothing, 'pastFights', nothing. A list of
 * past events alone starts with 'pastFights'. A coming event placed after a past one would get no
 * heading, because it has a predecessor.
 */
function getHeading(event: ListedEvent, previous: ListedEvent | undefined) {
  if (event.past) return previous?.past ? undefined : 'pastFights';
  return previous ? undefined : 'upNext';
}

/** The events that have fight statistics. */
export const LiveStatEvents = withScreenWrapper(
  ({ componentId, tabIndex }: ScreenComponentProps<typeof Screens.LIVE_STAT_EVENTS>) => {
    const dispatch = useAppDispatch();
    // The selector is created once for this screen and kept in state, since a new one in each
    // render would start without its earlier result.
    const [getAllEvents] = useState(LiveStatSelectors.makeGetAllEvents);
    const events = useAppSelector(state => getAllEvents(state));
    // The flag and the error are selected one by one, so each subscription compares a single
    // value. One selector returning a fresh object would cause a render after every action.
    const isFetching = useAppSelector(state => LiveStatSelectors.getState(state).isFetching);
    const hasFailed = useAppSelector(state => LiveStatSelectors.getState(state).error);
    // The hook returns the ref that the list below must receive, or it has nothing to scroll.
    const listRef = useScrollToTop({ tabIndex, componentName: Screens.LIVE_STAT_EVENTS });

    // Used for the visit and for the pull to refresh, so both replace the list in the same way.
    const fetch = () => dispatch(LiveStatActions.fetchEventsRequest());
    useFetchOnVisit(fetch);

    // For the first row, index - 1 is -1 and the lookup gives undefined, which getHeading reads as
    // the start of the list.
    return (
      <BelowTopBar>
        <EnhancedFlatList
          ref={listRef}
          data={events}
          keyExtractor={({ eventId }) => String(eventId)}
          renderItem={({ item, index }) => (
            <EventRow
              componentId={componentId}
              event={item}
              heading={getHeading(item, events[index - 1])}
            />
          )}
          isFetching={isFetching}
          onRefresh={fetch}
          noResults={{ ...NO_LIVE_STATS, hasFailed }}
          contentContainerStyle={listStyles.content}
        />
      </BelowTopBar>
    );
  },
);

/**
 * The row is given a finished heading key and knows nothing of its neighbours.
 */
interface EventRowProps {
  componentId: string;
  event: FightEvent;
  /** Set on the first row of a group. */
  heading?: LabelKey;
}

/**
 * The heading lies outside the touchable, so pressing it does not open the event. The description
 * is turned into a boolean before it is tested, because an empty string would otherwise be left as
 * a bare child of a View, which React Native accepts only inside text.
 */
function EventRow({ componentId, event, heading }: EventRowProps) {
  const { eventId, title, description, live } = event;
  const styles = buildStyles(useRealm().theme);
  return (
    <View>
      {heading && (
        <VLKText accessibilityRole="header" style={styles.heading}>
          {getLabel(heading).toUpperCase()}
        </VLKText>
      )}
      <Touchable
        accessibilityRole="button"
        onPress={() =>
          navigate({ componentId, screen: Screens.LIVE_STAT_EVENT, passProps: { eventId } })
        }
        style={[styles.box, live && styles.liveBox]}
      >
        <View style={styles.texts}>
          <VLKText style={styles.title}>{title}</VLKText>
          {!!description && <VLKText style={styles.description}>{description}</VLKText>}
        </View>
        {live && <LiveNow />}
      </Touchable>
    </View>
  );
}

/**
 * These constants stand below the components that use them. That works because the components read
 * them only when they render, after the whole module has run.
 */
const { GUTTER, GUTTER_SMALL, WHITE_COLOR } = StyleMetrics;

/**
 * Independent of the theme, so it is created once and not through perTheme.
 */
const listStyles = StyleSheet.create({
  content: { paddingHorizontal: StyleMetrics.CONTENT_PADDING, paddingBottom: GUTTER },
});

/**
 * The box has a transparent border of 1 from the start, so liveBox only colours it and a row keeps
 * its size when its event goes live. The texts take the free width, which pushes the live badge to
 * the far end.
 */
const buildStyles = perTheme(({ fonts }) =>
  StyleSheet.create({
    heading: {
      marginVertical: GUTTER_SMALL,
      color: WHITE_COLOR,
      fontFamily: fonts.primaryName,
      fontSize: StyleMetrics.FONT_SIZE_TITLE,
    },
    box: {
      flexDirection: 'row',
      alignItems: 'baseline',
      gap: GUTTER_SMALL,
      marginBottom: GUTTER_SMALL,
      padding: 16,
      borderWidth: 1,
      borderColor: 'transparent',
      borderRadius: StyleMetrics.BORDER_RADIUS,
      backgroundColor: StyleMetrics.DARK_GREY_COLOR,
    },
    liveBox: { borderColor: StyleMetrics.ERROR_COLOR },
    texts: { flex: 1, gap: StyleMetrics.GUTTER_XX_SMALL },
    title: { color: WHITE_COLOR, fontFamily: fonts.primaryName, fontSize: StyleMetrics.FONT_SIZE },
    description: {
      color: WHITE_COLOR,
      fontFamily: fonts.secondaryName,
      fontSize: StyleMetrics.FONT_SIZE_SMALL,
      opacity: 0.6,
    },
  }),
);
