export { FightCard } from './FightCard';
