export { ThemeSetupEvent } from './ThemeSetupEvent';
