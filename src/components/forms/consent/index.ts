export { ConsentCard } from './ConsentCard';
