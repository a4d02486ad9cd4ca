import type { StartRecord } from './device';
import { settings } from './settings';

const address = new URLSearchParams(settings.addressChooses ? location.search : '');
const TABLET_SHORT_SIDE = 600;

// Chosen once: turning or resizing the window does not make a phone a tablet.
const looksLikeTablet = Math.min(window.innerWidth, window.innerHeight) >= TABLET_SHORT_SIDE;

export const startRecord: StartRecord = {
  os: address.get('os') === 'ios' ? 'ios' : 'android',
  device: (address.get('device') ??
    (looksLikeTablet ? 'tablet' : 'phone')) as StartRecord['device'],
  realm: address.get('realm') ?? settings.build.VELK_REALM,
  env: address.get('env') ?? settings.environment.ENVIRONMENT,
  language: address.get('language') ?? undefined,
};
