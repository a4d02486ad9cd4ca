export { Athletes } from './Athletes';
