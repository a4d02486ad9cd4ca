export { LiveButton } from './LiveButton';
export { NavBarCenterLogo } from './NavBarCenterLogo';
export { NavbarIconButton } from './NavbarIconButton';
