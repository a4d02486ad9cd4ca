export { TextHighlight } from './TextHighlight';
export { TextHighlightList } from './TextHighlightList';
