import { GoogleSignin, statusCodes } from '@react-native-google-signin/google-signin';
import type { GoogleModule } from './types';

export const google: GoogleModule = {
  statusCodes,
  configure: options => GoogleSignin.configure(options),
  // The SDK rejects instead of returning false.
  hasPlayServices: () => GoogleSignin.hasPlayServices().catch(() => false),
  async signIn() {
    // Android would otherwise sign in the previous user again, without asking.
    await GoogleSignin.signOut();
    const response = await GoogleSignin.signIn();
    if (response.type === 'success') return response.data;
    throw Object.assign(new Error('Cancelled'), { code: statusCodes.SIGN_IN_CANCELLED });
  },
  revokeAccess: () => GoogleSignin.revokeAccess(),
};
