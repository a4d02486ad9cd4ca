// Splash and Toast are missing here because they belong to the first bundle.
export { ActionSheet } from './ActionSheet';
export { LiveButton, NavBarCenterLogo, NavbarIconButton } from './NavBar';
export { SideMenu } from './SideMenu';
export { Tooltip } from './Tooltip';
export { Upgrade } from './Upgrade';
