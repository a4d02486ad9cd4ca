export { FeaturedBanner } from './FeaturedBanner';
