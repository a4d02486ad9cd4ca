import type { StartupConfig } from './device';
import { settings } from './settings';

const address = new URLSearchParams(settings.allowUrlOverrides ? location.search : '');
const TABLET_SHORT_SIDE = 600;

const chosenDevice = address.get('device');

// Decided once: turning or resizing the window does not make a phone a tablet.
const isTablet = chosenDevice
  ? chosenDevice === 'tablet'
  : Math.min(window.innerWidth, window.innerHeight) >= TABLET_SHORT_SIDE;

export const startupConfig: StartupConfig = {
  os: address.get('os') === 'ios' ? 'ios' : 'android',
  device: isTablet ? 'tablet' : 'phone',
  realm: address.get('realm') || settings.build.VELK_REALM,
  env: address.get('env') || undefined,
  language: address.get('language') || undefined,
};
