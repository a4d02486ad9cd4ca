import type { ContentId } from '@/api/contentModel';
import type { FightEvent, FightEventDetails, FightStat } from '@/api/fight';

/** Only the flags are present until the data has loaded. */
type Loadable<Data> = Partial<Data> & { isFetching: boolean; error: boolean };

export interface LiveStatState {
  eventIds: string[];
  events: Record<ContentId, FightEvent & { past: boolean }>;
  isFetching: boolean;
  error: boolean;
  currentEvent: Loadable<FightEventDetails> | null;
  currentStat: Loadable<FightStat> | null;
}
