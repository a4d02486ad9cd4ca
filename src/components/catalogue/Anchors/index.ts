export { Anchors } from './Anchors';
