import type { StartupConfig } from './device';
import { settings } from './settings';

const query = new URLSearchParams(settings.allowUrlOverrides ? location.search : '');
const TABLET_SHORT_SIDE = 600;

const deviceParam = query.get('device');

// The device type is computed once, so that rotating or resizing the window cannot change it.
const isTablet = deviceParam
  ? deviceParam === 'tablet'
  : Math.min(window.innerWidth, window.innerHeight) >= TABLET_SHORT_SIDE;

export const startupConfig: StartupConfig = {
  os: query.get('os') === 'ios' ? 'ios' : 'android',
  device: isTablet ? 'tablet' : 'phone',
  realm: query.get('realm') || settings.build.VELK_REALM,
  env: query.get('env') || undefined,
  language: query.get('language') || undefined,
  query,
};
