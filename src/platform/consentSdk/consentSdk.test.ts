import { consentSdk } from './adapter.oneTrust';

const mockGetStatus = jest.fn();
jest.mock('react-native-onetrust-cmp', () => ({
  getConsentStatusForCategory: (id: string) => mockGetStatus(id),
}));

test.each([
  [1, 'given'],
  [0, 'refused'],
  [-1, 'unknown'],
  [null, 'unknown'],
])('the status %p of the SDK means "%s"', async (value, status) => {
  mockGetStatus.mockResolvedValue(value);
  expect(await consentSdk.getConsentStatus('analytics')).toBe(status);
});
