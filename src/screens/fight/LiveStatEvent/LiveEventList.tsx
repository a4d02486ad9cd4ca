/*
 * Lists the fights of one card and puts whatever the parent passes as children in the list's
 * header, so that both scroll as one. The fights come from the store by event and tab, so choosing
 * another tab only changes the selector's argument.
 */
import { type ReactNode, useState } from 'react';
import { FlatList, View } from 'react-native';
import type { ContentId } from '@/api/contentModel';
import type { LiveStatEventCard } from '@/api/liveStat';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { useAppSelector } from '@/store/hooks';
import { LiveStatSelectors } from '@/store/liveStat/selectors';
import { LiveEventCard } from './LiveEventCard';

interface Props {
  componentId: string;
  eventId: ContentId;
  /**
   * Undefined while the event has no card at the selected index, for example before its cards have
   * loaded.
   */
  tab: LiveStatEventCard | undefined;
  /** Scrolls with the fights, above them. */
  children: ReactNode;
}

export function LiveEventList({ componentId, eventId, tab, children }: Props) {
  // React calls the factory once, as the initial state, so this list keeps its own selector across
  // renders.
  const [getFights] = useState(LiveStatSelectors.makeGetEventFightsByType);
  const eventFights = useAppSelector(state => getFights(state, eventId, tab));
  return (
    <FlatList
      data={eventFights}
      keyExtractor={({ fightId }) => String(fightId)}
      renderItem={({ item }) => (
        <LiveEventCard componentId={componentId} eventId={eventId} fight={item} />
      )}
      ListHeaderComponent={<View>{children}</View>}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{
        paddingBottom: StyleMetrics.GUTTER + StyleMetrics.BOTTOM_SPACE_HEIGHT,
      }}
    />
  );
}
