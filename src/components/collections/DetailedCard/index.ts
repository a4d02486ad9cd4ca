export { DetailedCard } from './DetailedCard';
