import { facebookStandIn, googleStandIn } from '@/platform/standIns/modules';
import { promptForAccount } from '@/platform/standIns/promptForAccount';
import type { bundled as deviceModules } from './bundled';

export const bundled: typeof deviceModules = {
  facebook: async () => facebookStandIn(promptForAccount('Facebook')),
  google: async () => googleStandIn(promptForAccount('Google')),
};
