export { EPGTimeSelector, type EPGTimeSelectorHandle } from './EPGTimeSelector';
