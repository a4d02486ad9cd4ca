import { getStore } from '@/store';
import { ProfileActions } from '@/store/profile/slice';
import { sleep } from '@/utils/sleep';

const TIMEOUT = 10_000;
/** For a backend that has just failed: only long enough to read the stored tokens. */
const UNREACHABLE_TIMEOUT = 1000;

/**
 * Never rejects, because the stored tokens decide the screen state. After the timeout the app goes
 * on, and the login finishes in the background.
 */
export async function waitForLogin(login: Promise<void>, isBackendUnreachable = false) {
  let hasFinished = false;
  const finish = async () => {
    await login;
    hasFinished = true;
  };
  await Promise.race([
    finish().catch(() => {}),
    sleep(isBackendUnreachable ? UNREACHABLE_TIMEOUT : TIMEOUT),
  ]);
  // A guest's check-in holds the loader until their preferences have arrived.
  if (!hasFinished) getStore().dispatch(ProfileActions.updateAlignmentFulfilled());
}
