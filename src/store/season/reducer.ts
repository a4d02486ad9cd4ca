import { createCollectionReducer } from '@/store/createCollectionReducer';
import { SeasonActionTypes } from './actions';
import { SeasonTransformers } from './transformers';

export const seasonReducer = createCollectionReducer(
  SeasonActionTypes,
  SeasonTransformers.normalize,
);
