/*
 * Runs the device adapter against a mocked calendar library. The creation test builds the dialog
 * result that the current platform would give, so one table of cases covers both ways of finding
 * the identifier.
 */
import { Platform } from 'react-native';
import type { CalendarPort } from './types';

const mockLibrary = {
  CalendarDialogResultActions: { saved: 'saved' },
  getCalendarsAsync: async () => [{ id: 'home' }],
  getEventsAsync: jest.fn(),
  getEventAsync: jest.fn(),
  openEventInCalendarAsync: jest.fn(),
  createEventInCalendarAsync: jest.fn(),
};
// The factory runs when `requireActual` below loads the adapter, by which time `mockLibrary` has
// its value.
jest.mock('expo-calendar/legacy', () => mockLibrary);

// The extension selects the device adapter instead of the scripted one.
const { calendar } = jest.requireActual<{ calendar: CalendarPort }>('./index.ts');
const date = new Date(0).toISOString();
const event = { title: 'Final', startDate: date, endDate: date, eventId: 'old' };

test.each([
  ['saved', 'new'],
  ['canceled', undefined],
])('a %s dialog gives the identifier %s', async (action, id) => {
  // Android reports every dialog as done, so only the calendar's contents tell the outcome.
  const result = Platform.OS === 'android' ? { action: 'done', id: null } : { action, id };
  mockLibrary.createEventInCalendarAsync.mockResolvedValue(result);
  const others = [{ id: 'other', title: 'Dentist' }];
  // Only Android reads this list. The saved event comes after an unrelated one, so taking the
  // first event would give `other` instead of `new`.
  mockLibrary.getEventsAsync.mockResolvedValue(id ? [...others, { id, title: 'Final' }] : others);
  expect((await calendar.createEvent(event)).identifier).toBe(id);
});

test('a deleted event is not opened', async () => {
  mockLibrary.getEventAsync.mockRejectedValue(new Error('Not found'));
  await expect(calendar.viewEvent(event)).rejects.toThrow('Not found');
  expect(mockLibrary.openEventInCalendarAsync).not.toHaveBeenCalled();
});
