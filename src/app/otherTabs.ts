import { AuthenticationManager, getSessionUser } from '@/auth';
import { otherTabs } from '@/platform/otherTabs';

export const reportUserToOtherTabs = otherTabs.reportUser;

/** Restarts this tab if another one has changed the stored session, which its requests would use. */
export function followOtherTabs() {
  otherTabs.onUserReported(async () => {
    const { tokens } = await AuthenticationManager.getState();
    if (tokens.decodedAuthToken?.sub !== getSessionUser()?.sub) otherTabs.restart();
  });
}
