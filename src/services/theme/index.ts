export { setupTheme } from './setupTheme';
export { ThemeSetupEvent } from './ThemeSetupEvent';
