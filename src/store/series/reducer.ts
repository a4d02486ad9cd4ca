import { createCollectionReducer } from '@/store/createCollectionReducer';
import { SeriesActionTypes } from './actions';
import { SeriesTransformers } from './transformers';

export const seriesReducer = createCollectionReducer(
  SeriesActionTypes,
  SeriesTransformers.normalize,
);
