export { formatStatValue, LiveStatRow } from './LiveStatRow';
