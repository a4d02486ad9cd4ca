/** What users see once the app has started: fetched together, while the splash plays. */
export { Browse } from './Browse';
export { CustomSection } from './CustomSection';
export { Favourites } from './Favourites';
export { History } from './History';
export { Home } from './Home';
export { Live } from './Live';
export { LiveButton, NavBarCenterLogo, NavbarIconButton } from './NavBar';
export { placeholder } from './Placeholder';
export { Schedule } from './Schedule';
export { SideMenu } from './SideMenu';
export { VideoOverlay } from './VideoOverlay';
