import type { ContentId } from '@/api/contentModel';
import type { FightEvent, FightEventDetails, FightStat } from '@/api/fight';

/** While it is fetched, only the flags are there. */
type Fetched<Data> = Partial<Data> & { isFetching: boolean; error: boolean };

export interface LiveStatState {
  eventIds: string[];
  events: Record<ContentId, FightEvent & { past: boolean }>;
  isFetching: boolean;
  error: boolean;
  currentEvent: Fetched<FightEventDetails> | null;
  currentStat: Fetched<FightStat> | null;
}
