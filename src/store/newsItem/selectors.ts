/*
 * Reads the news item slice, either whole or only its data.
 */
import type { RootState } from '@/store/slices';

const getState = (state: RootState) => state.newsItem;
const getData = (state: RootState) => getState(state).data;

export const NewsItemSelectors = {
  makeGetState: () => getState,
  makeGetData: () => getData,
};
