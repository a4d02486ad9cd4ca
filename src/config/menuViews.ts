import { Screens } from './screens';

/** The screens of those menu views that are not named after theirs. */
export const menuViews = new Map<string, Screens>([
  ['Quell Library', Screens.BROWSE],
  ['Tollen Schedule', Screens.SCHEDULE],
  ['Favorites', Screens.FAVOURITES],
]);
