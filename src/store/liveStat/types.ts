import type { ContentId } from '@/api/contentModel';
import type { FightEvent, FightEventDetails, FightStat, LiveStatEventCard } from '@/api/liveStat';
import type { LabelKey } from '@/services/translations';

/** Only the flags are present until the data has loaded. */
type Loadable<Data> = Partial<Data> & { isFetching: boolean; error: boolean };

export type ListedEvent = FightEvent & { past: boolean };

export interface CardTab {
  card: LiveStatEventCard;
  label: LabelKey;
  /** One of the card's fights is live. */
  isLive: boolean;
}

export interface LiveStatState {
  eventIds: string[];
  events: Record<ContentId, ListedEvent>;
  isFetching: boolean;
  error: boolean;
  currentEvent: Loadable<FightEventDetails> | null;
  currentStat: Loadable<FightStat> | null;
}
