import { ApiError } from '../apiError';
import type { Domain } from '../domain';

/** Signing in a TV. No TV issues codes locally, so any six digits are accepted once. */
export const tvSignIn: Domain = ({ sessions }) => {
  const redeemedPins = new Set<string>();

  return {
    v2(api) {
      api.post<{ Body?: { pin?: string } }>('/token/alt/pin/redeem', async request => {
        sessions.requireMember(request);
        const pin = request.body?.pin ?? '';
        if (!/^\d{6}$/.test(pin) || redeemedPins.has(pin)) {
          throw new ApiError(404, 'UNKNOWN_PIN', 'Invalid PIN');
        }
        redeemedPins.add(pin);
        return {};
      });
    },
  };
};
