import type { PermissionsPort } from './types';

const mockLibrary = { getCalendarPermissionsAsync: jest.fn() };
jest.mock('expo-calendar/legacy', () => mockLibrary);

// The extension selects the device adapter instead of the scripted one.
const { permissions } = jest.requireActual<{ permissions: PermissionsPort }>('./index.ts');

test.each([
  [{ granted: true, canAskAgain: true }, 'granted'],
  [{ granted: false, canAskAgain: true }, 'denied'],
  [{ granted: false, canAskAgain: false }, 'blocked'],
])('the response %o means %s', async (response, state) => {
  mockLibrary.getCalendarPermissionsAsync.mockResolvedValue(response);
  expect(await permissions.check('calendar')).toBe(state);
});
