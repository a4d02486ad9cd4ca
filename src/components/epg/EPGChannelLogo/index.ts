export { EPGChannelLogo, getLogoProps } from './EPGChannelLogo';
