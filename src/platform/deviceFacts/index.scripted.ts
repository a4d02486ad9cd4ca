/*
 * Gives fixed device facts, so that scripted runs see the same values each time. Only the OS name
 * and the tablet flag follow the startup config.
 */
import { startupConfig } from '@/config/device';
import type { DeviceFacts, DeviceFactsPort } from './types';

const facts: DeviceFacts = {
  appVersion: '4.2.1',
  buildNumber: '1',
  bundleId: 'vlk.ostrel',
  brand: 'Scripted',
  model: 'Scripted phone',
  deviceId: 'scripted-1',
  os: startupConfig.os === 'ios' ? 'iOS' : 'Android',
  osVersion: '15',
  isTablet: startupConfig.device === 'tablet',
  country: 'US',
  locale: { languageCode: 'en', countryCode: 'US' },
  timezone: 'Europe/Madrid',
  digitGroupingSeparator: ',',
};

/** Tests change `facts` before importing the modules that read them. */
export const deviceFacts: DeviceFactsPort = {
  facts,
  deviceName: async () => 'Scripted phone',
  // True for whatever name is asked, so code behind a feature check takes its supported branch.
  hasSystemFeature: async () => true,
  isEmulator: async () => false,
  manufacturer: async () => 'Scripted',
  uniqueId: async () => 'scripted-device',
};
