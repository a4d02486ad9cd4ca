export { Icon, type IconName } from './Icon';
export { Icons } from './Icons';
