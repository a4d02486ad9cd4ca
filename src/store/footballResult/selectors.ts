/*
 * Points the shared paged-matches selectors at the footballResult branch.
 */
import { createSelectors } from '@/store/pagedMatches/selectors';

export const FootballResultSelectors = createSelectors(state => state.footballResult);
