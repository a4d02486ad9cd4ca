export { Icon, type IconName, Icons } from './Icon';
