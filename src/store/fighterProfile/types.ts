import type { FighterProfile } from '@/api/athlete';

export interface FighterProfileState {
  data: FighterProfile[] | null;
  /** A request is running, or none has been sent yet. */
  isFetching: boolean;
  error: boolean;
}
