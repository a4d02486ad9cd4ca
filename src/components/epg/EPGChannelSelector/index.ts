export { EPGChannelSelector } from './EPGChannelSelector';
