/*
 * Answers the account endpoints from memory. The sessions tell who is calling; preferences are
 * kept here in a map under that caller's id, while the parental-control flag is set on the member
 * object that the sessions hand out. Deleting a user therefore has to clear both places.
 */
import { ApiError } from '../apiError';
import type { Domain } from '../domain';

/** The preferences, profile and parental controls of users and guests. */
export const account: Domain = ({ sessions }) => {
  /** Only those that the user has set: the defaults are the app's. */
  const preferences = new Map<string, Record<string, unknown>>();
  const getPreferences = (id: string) => preferences.get(id) ?? {};

  return {
    v1(api) {
      api.post<{ Body?: { status?: string } }>('/parental-control', async request => {
        const status = request.body?.status;
        if (status !== 'RESTRICTED' && status !== 'NON_RESTRICTED') {
          throw new ApiError(400, 'BAD_STATUS', 'The status must be RESTRICTED or NON_RESTRICTED');
        }
        sessions.requireMember(request).isRestricted = status === 'RESTRICTED';
        return {};
      });
      api.post('/parental-control/pin', async request => {
        // Called for its check alone: the PIN in the body is not read.
        sessions.requireMember(request);
        return {};
      });
    },

    v2(api) {
      api.get('/user/preferences', async request => getPreferences(sessions.getUser(request).id));
      api.put<{ Body: Record<string, unknown> }>('/user/preferences', async request => {
        const { id } = sessions.getUser(request);
        // Merges at the top level: a key that is sent replaces the stored value whole, nested
        // objects included, and the other keys stay.
        preferences.set(id, { ...getPreferences(id), ...request.body });
        return {};
      });
      api.get('/user/profile', async request => {
        const { id, profile } = sessions.getUser(request);
        // The profile is spread last, so an e-mail address in it replaces the empty default.
        return { id, contactEmail: '', ...profile };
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
