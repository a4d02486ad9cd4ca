import type { FighterProfile } from '@/api/fight';

export interface FighterProfileState {
  data: FighterProfile[] | null;
  isFetching: boolean;
  error: boolean;
}
