/** What users see once the app has started: fetched together, while the splash plays. */
export { Browse } from './browse/Browse';
export { CustomSection } from './browse/CustomSection';
export { Favourites } from './browse/Favourites';
export { History } from './browse/History';
export { Home } from './browse/Home';
export { Live } from './browse/Live';
export { Schedule } from './browse/Schedule';
export { LiveButton, NavBarCenterLogo, NavbarIconButton } from './shell/NavBar';
export { placeholder } from './shell/Placeholder';
export { SideMenu } from './shell/SideMenu';
export { VideoOverlay } from './video/VideoOverlay';
