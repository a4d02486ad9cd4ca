/*
 * Series use the shared collection state, with `SeriesData` as the entries.
 */
import type { SeriesData } from '@/api/season';
import type { CollectionState } from '@/store/createCollectionReducer';

export type SeriesState = CollectionState<SeriesData>;
