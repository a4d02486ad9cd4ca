import { createSelector } from 'reselect';
import type { RootState } from '@/store/slices';
import { transformFighterStats } from './transformers';

const getFighterProfileRaw = (state: RootState) => state.fighterProfile.data;
const getData = createSelector(
  [(state: RootState) => state.fighterProfile],
  ({ data, isFetching, error }) => ({
    data: data?.map(transformFighterStats) ?? null,
    isFetching,
    error,
  }),
);

export const FighterProfileSelectors = {
  getFighterProfileRaw,
  getData,

  makeGetFighterProfileRaw: () => getFighterProfileRaw,
  makeGetData: () => getData,
};
