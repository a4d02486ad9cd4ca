import { askForAccount } from '@/platform/standIns/askForAccount';
import { facebookStandIn, googleStandIn } from '@/platform/standIns/modules';
import type { bundled as onDevices } from './bundled';

export const bundled: typeof onDevices = {
  facebook: async () => facebookStandIn(askForAccount('Facebook')),
  google: async () => googleStandIn(askForAccount('Google')),
};
