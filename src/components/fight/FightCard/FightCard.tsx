import { useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { ContentId, SubEvent } from '@/api/contentModel';
import { Screens } from '@/config/screens';
import { navigate } from '@/navigation';
import { FighterStats } from '../FighterStats';
import { EventList } from './EventList';
import { layout } from './styles';

interface Props {
  componentId: string;
  subEvents?: SubEvent[];
  /** Applies to the list. */
  containerStyle?: StyleProp<ViewStyle>;
  /** Two columns on tablets. */
  grid?: boolean;
  /** When false, the comparison of a pressed bout replaces the list. */
  shouldOpenInNewScreen?: boolean;
}

/** The bouts of an event. A press compares the two fighters. */
export function FightCard({
  componentId,
  subEvents,
  containerStyle,
  grid = false,
  shouldOpenInNewScreen = true,
}: Props) {
  const [pair, setPair] = useState<{ id1: ContentId; id2: ContentId }>();
  if (!subEvents) return null;

  function compare(subEvent: SubEvent) {
    const ids = getIdsFromMatchup(subEvent);
    if (ids.length === 0) return;
    const [id1, id2] = ids;
    if (!shouldOpenInNewScreen) return setPair({ id1, id2 });
    navigate({
      componentId,
      screen: Screens.FIGHTER_STATS,
      passProps: { id1, id2, withExternalIds: true },
    });
  }

  return (
    <View style={layout.container}>
      {pair ? (
        <FighterStats
          {...pair}
          componentId={componentId}
          withExternalIds
          displayInline
          onClose={() => setPair(undefined)}
        />
      ) : (
        <EventList
          data={subEvents}
          grid={grid}
          containerStyle={containerStyle}
          onRowPress={compare}
        />
      )}
    </View>
  );
}

const withoutPrefix = (id: ContentId) => (typeof id === 'string' ? id.replace(/^fm/, '') : id);

/** The feed ids of a bout's two fighters, or none when it does not have exactly two. */
export function getIdsFromMatchup({ details }: SubEvent): [ContentId, ContentId] | [] {
  const ids = details?.participants?.map(({ fighterId }) => fighterId) ?? [];
  const [first, second] = ids;
  if (ids.length !== 2 || first === undefined || second === undefined) return [];
  return [withoutPrefix(first), withoutPrefix(second)];
}
