export { HeadToHead } from './HeadToHead';
