export { PreferencesContainer } from './PreferencesContainer';
