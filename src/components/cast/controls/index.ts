export { DeviceManagerButton } from './DeviceManagerButton';
export { DeviceManagerIcon } from './DeviceManagerIcon';
export { DeviceManagerInfoDisplay } from './DeviceManagerInfoDisplay';
export { DeviceManagerPlayPauseButton } from './DeviceManagerPlayPauseButton';
export { DeviceManagerText } from './DeviceManagerText';
export { GoogleCastProgressBar } from './GoogleCastProgressBar';
