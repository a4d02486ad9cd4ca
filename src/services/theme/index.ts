export { restoreTheme, setupTheme } from './setupTheme';
export { ThemeSetupEvent } from './ThemeSetupEvent';
