export { Browse } from './Browse';
export { CustomSection } from './CustomSection';
export { Favourites } from './Favourites';
export { History } from './History';
export { Home } from './Home';
export { Live } from './Live';
export { Schedule } from './Schedule';
