import { onVpnDetected } from './callbacks';
import type { ResponseMiddleware } from './types';

/** The response header in which the backend classifies the client's IP address. */
const OUTSIDE_REGION = 'outside-region';
const OutsideRegionValues = { OUTSIDE: 'OUTSIDE', INSIDE: 'INSIDE', VPN: 'VPN' } as const;

export const vpnBlockingMiddleWare: ResponseMiddleware = next => result => {
  if (result.response.headers.get(OUTSIDE_REGION) === OutsideRegionValues.VPN) onVpnDetected();
  return next(result);
};
