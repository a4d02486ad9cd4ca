import { AuthenticationApi } from '@/api/authentication';
import { AuthenticationManager } from '@/services/session';
import { startedApp } from './startedApp';

/** The app of the user whom every new backend knows. */
export async function signedInApp() {
  const app = await startedApp();
  const tokens = await AuthenticationApi.login({ id: 'robin@velk.example', secret: 'Robin-1234' });
  await AuthenticationManager.updateTokens({ tokens, updateAsyncStorage: true, updateStore: true });
  await app.backend.forgetRequests();
  return app;
}
