export { ConsentCard } from './ConsentCard';
export { Switch } from './Switch';
