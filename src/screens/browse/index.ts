export { CustomSection } from './CustomSection';
export { Live } from './Live';
export { Favourites, History } from './listScreens';
export { Browse, Home, Schedule } from './sectionScreens';
