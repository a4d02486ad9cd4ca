// The entry of the lazy cast chunk.
export {
  addChromecastEventListeners,
  initialiseDeviceManager,
  removeChromecastEventListeners,
} from '@/routing/cast';
export { DeviceManagerController } from './DeviceManager/DeviceManagerController';
export { startChromeCast } from './startChromeCast';
