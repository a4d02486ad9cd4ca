/*
 * Makes the mocked system dialog fail and checks what native.signIn rejects with: a cancellation
 * becomes "1001", and the other failure keeps the library's message.
 */
import { signInAsync } from 'expo-apple-authentication';

jest.mock('expo-apple-authentication', () => ({
  ...jest.requireActual('expo-apple-authentication'),
  signInAsync: jest.fn(),
}));
jest.mock('@invertase/react-native-apple-authentication', () => ({ appleAuthAndroid: {} }));

const { native } = jest.requireActual<typeof import('.')>('./index.ts').appleSignIn;

test.each([
  ['ERR_REQUEST_CANCELED', '1001'],
  ['ERR_REQUEST_FAILED', 'Library message'],
])('the system dialog failing with %s rejects with "%s"', async (code, message) => {
  // Both rows reject with the same message, so only the code can make the difference.
  jest.mocked(signInAsync).mockRejectedValue(Object.assign(new Error('Library message'), { code }));
  expect(native.isSupported).toBe(true);
  await expect(native.signIn({ nonce: 'n' })).rejects.toThrow(message);
});
