export { RecyclingList } from './RecyclingList';
