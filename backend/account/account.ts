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

  return {
    v2(api) {
      api.get('/user/preferences', async request => preferencesOf(sessions.userOf(request).id));
      api.put<{ Body: Record<string, unknown> }>('/user/preferences', async request => {
        const { id } = sessions.userOf(request);
        preferences.set(id, { ...preferencesOf(id), ...request.body });
        return {};
      });
      api.get('/user/profile', async request => {
        const { id, isGuest } = sessions.userOf(request);
        if (isGuest) return { id, contactEmail: '', name: {} };
        const name = { firstName: 'Robin', lastName: 'Vale', fullName: 'Robin Vale' };
        return { id, contactEmail: 'robin@velk.example', name };
      });
    },
  };
};
