/*
 * Points the shared paged-match selectors at the fixture slice.
 */
import { createSelectors } from '@/store/pagedMatches/selectors';

export const FootballFixtureSelectors = createSelectors(state => state.footballFixture);
