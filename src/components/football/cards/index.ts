export { FixtureCard } from './FixtureCard';
export { FixtureFeaturedCard } from './FixtureFeaturedCard';
export { ResultsCard } from './ResultsCard';
