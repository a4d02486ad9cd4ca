import { settings } from '@/config/settings';
import { getEnvironment } from '@/store/environment/selectors';

const { beaconUrl } = settings.playback;

export function getBeaconEndpoint() {
  switch (getEnvironment()) {
    case 'development':
      return `${beaconUrl.development}/dev`;
    case 'qa':
      return `${beaconUrl.qa}/qa`;
    case 'staging':
      return `${beaconUrl.staging}/stag`;
    default:
      return `${beaconUrl.production}/prod`;
  }
}
