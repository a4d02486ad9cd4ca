export { PreferencesSelection } from './PreferencesSelection';
