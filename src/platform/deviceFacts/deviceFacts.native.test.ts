import { Platform } from 'react-native';

const mockDevice = { iosId: 'ios-id' as string | null };

jest.mock('expo-application', () => ({
  getAndroidId: () => 'android-id',
  getIosIdForVendorAsync: async () => mockDevice.iosId,
}));
jest.mock('expo-localization', () => ({ getLocales: () => [], getCalendars: () => [] }));

// The extension selects the device adapter instead of the scripted one.
const { deviceFacts } = jest.requireActual<typeof import('.')>('./index.ts');

test("the unique id is the platform's, or a stable random one when iOS has none", async () => {
  expect(await deviceFacts.uniqueId()).toBe(`${Platform.OS}-id`);

  mockDevice.iosId = null;
  const id = await deviceFacts.uniqueId();
  expect(id).toMatch(Platform.OS === 'ios' ? /^[\da-f]{32}$/ : 'android-id');
  expect(await deviceFacts.uniqueId()).toBe(id);
});
