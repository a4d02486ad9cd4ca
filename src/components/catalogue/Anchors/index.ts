export { type Anchor, Anchors } from './Anchors';
