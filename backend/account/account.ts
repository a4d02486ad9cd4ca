import { ApiError } from '../apiError';
import type { Domain } from '../domain';

const FIRST_PREFERENCES = {
  hideSpoilers: false,
  language: '',
  newsletterSubscription: true,
  notificationEmail: false,
  notificationLive: false,
  notificationPush: false,
  preferredMeasurementUnit: 'imperial',
  subTitleLanguage: '',
  subTitles: false,
  videoMobileData: false,
  videoSocial: true,
};

/** What a signed-in user, or a guest, has set and told of themselves. */
export const account: Domain = ({ sessions }) => {
  const preferences = new Map<string, Record<string, unknown>>();
  const preferencesOf = (id: string) => preferences.get(id) ?? FIRST_PREFERENCES;
  const redeemedPins = new Set<string>();

  return {
    v1(api) {
      api.post<{ Body?: { status?: string } }>('/parental-control', async request => {
        const status = request.body?.status;
        if (status !== 'RESTRICTED' && status !== 'NON_RESTRICTED') {
          throw new ApiError(400, 'BAD_STATUS', 'The status is RESTRICTED or NON_RESTRICTED');
        }
        sessions.requireMember(request).isRestricted = status === 'RESTRICTED';
        return {};
      });
      api.post('/parental-control/pin', async request => {
        sessions.requireMember(request);
        return {};
      });
    },

    v2(api) {
      api.get('/user/preferences', async request => preferencesOf(sessions.getUser(request).id));
      api.put<{ Body: Record<string, unknown> }>('/user/preferences', async request => {
        const { id } = sessions.getUser(request);
        preferences.set(id, { ...preferencesOf(id), ...request.body });
        return {};
      });
      api.get('/user/profile', async request => {
        const { id, profile } = sessions.getUser(request);
        return { id, contactEmail: '', ...profile };
      });
      // There is no TV to show a code, so any six digits are one, and good for one sign-in.
      api.post<{ Body?: { pin?: string } }>('/token/alt/pin/redeem', async request => {
        sessions.requireMember(request);
        const pin = request.body?.pin ?? '';
        if (!/^\d{6}$/.test(pin) || redeemedPins.has(pin)) {
          throw new ApiError(404, 'UNKNOWN_PIN', 'No TV shows this code');
        }
        redeemedPins.add(pin);
        return {};
      });
    },

    v4(api) {
      api.delete('/user', async request => {
        const member = sessions.requireMember(request);
        preferences.delete(member.id);
        sessions.remove(member);
        return {};
      });
    },
  };
};
