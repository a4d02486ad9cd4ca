import { askForAccount } from '@/platform/standIns/askForAccount';
import { facebookStandIn, googleStandIn } from '@/platform/standIns/modules';
import type { carried as onDevices } from './carried';

export const carried: typeof onDevices = {
  facebook: async () => facebookStandIn(askForAccount('Facebook')),
  google: async () => googleStandIn(askForAccount('Google')),
};
