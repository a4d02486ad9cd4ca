export { DeviceManagerOverlay } from './DeviceManagerOverlay';
