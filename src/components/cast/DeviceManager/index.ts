export { DeviceManagerController } from './DeviceManagerController';
