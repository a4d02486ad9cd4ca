export { MAX_NAME_LENGTH } from './ActionSheetWatchlist';
export { AddToWatchlistButton } from './AddToWatchlistButton';
export { showWatchlistSheet } from './showWatchlistSheet';
