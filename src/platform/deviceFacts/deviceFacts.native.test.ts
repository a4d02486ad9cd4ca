import { Platform } from 'react-native';

const mockDevice = { topInset: 0, iosId: 'ios-id' as string | null };

jest.mock('expo-application', () => ({
  getAndroidId: () => 'android-id',
  getIosIdForVendorAsync: async () => mockDevice.iosId,
}));
jest.mock('expo-localization', () => ({ getLocales: () => [], getCalendars: () => [] }));
jest.mock('react-native-safe-area-context', () => ({
  initialWindowMetrics: { insets: { top: mockDevice.topInset, bottom: 0 } },
}));

const isIos = Platform.OS === 'ios';

function loadAdapter() {
  jest.resetModules();
  return jest.requireActual<typeof import('.')>('./index.ts').deviceFacts;
}

test.each([
  [20, false],
  [47, isIos],
])('with a top inset of %d, hasNotch is %p', (topInset, hasNotch) => {
  mockDevice.topInset = topInset;
  expect(loadAdapter().facts.hasNotch).toBe(hasNotch);
});

test("the unique id is the platform's, or a stable random one when iOS has none", async () => {
  const deviceFacts = loadAdapter();
  expect(await deviceFacts.uniqueId()).toBe(`${Platform.OS}-id`);

  mockDevice.iosId = null;
  const id = await deviceFacts.uniqueId();
  expect(id).toMatch(isIos ? /^[\da-f]{32}$/ : 'android-id');
  expect(await deviceFacts.uniqueId()).toBe(id);
});
