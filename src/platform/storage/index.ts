import { deviceStorage } from './device';
import { outliveFailures } from './outliveFailures';

export const storage = outliveFailures(deviceStorage);
