import type { RootState } from '../slices';

export const NewsItemSelectors = {
  getState: (state: RootState) => state.newsItem,
};
