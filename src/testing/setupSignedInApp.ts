/*
 * Logs in through the API on top of `setupApp`, passes the tokens on for both storage and store,
 * and calls `clearRequests` again after the login.
 */
import { AuthenticationApi } from '@/api/authentication';
import { AuthenticationManager } from '@/auth';
import { setupApp } from './setupApp';

/** Like `setupApp`, with the sample account signed in. */
export async function setupSignedInApp() {
  const app = await setupApp();
  const tokens = await AuthenticationApi.login({ id: 'robin@velk.example', secret: 'Robin-1234' });
  await AuthenticationManager.updateTokens({ tokens, updateAsyncStorage: true, updateStore: true });
  await app.backend.clearRequests();
  return app;
}
