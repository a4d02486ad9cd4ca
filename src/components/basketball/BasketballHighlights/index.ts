export { BasketballHighlights } from './BasketballHighlights';
