/*
 * Decides which screen a pressed fight leads to, for both the rows and the featured block.
 */
import type { ContentId } from '@/api/contentModel';
import type { FightStat } from '@/api/liveStat';
import { Screens } from '@/config/screens';
import { navigate } from '@/navigation';

export interface FightProps {
  componentId: string;
  eventId: ContentId;
  fight: FightStat;
}

/** Opens the fight's statistics or, while it has none, the comparison of its fighters. */
export function openFight({ componentId, eventId, fight }: FightProps) {
  const { fightId, live, hasFinalStats, red, blue } = fight;
  if (live || hasFinalStats) {
    // The live flag may be absent, while the screen needs a plain boolean.
    const passProps = { eventId, fightId, isLive: Boolean(live) };
    navigate({ componentId, screen: Screens.LIVE_STAT_FIGHT_STAT, passProps });
  } else if (red?.fighterId !== undefined && blue?.fighterId !== undefined) {
    // The ids are compared with undefined, so an id of 0 still counts. If either is missing, the
    // press does nothing.
    const passProps = { id1: red.fighterId, id2: blue.fighterId };
    navigate({ componentId, screen: Screens.FIGHTER_STATS, passProps });
  }
}
