import type { SeasonData } from '@/api/season';
import type { CollectionState } from '@/store/createCollectionReducer';

export type SeasonState = CollectionState<SeasonData>;
