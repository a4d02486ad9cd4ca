import { act, fireEvent, screen } from '@testing-library/react-native';
import { alert } from '@/platform/alert/index.scripted';
import { calendar } from '@/platform/calendar/index.scripted';
import { permissions } from '@/platform/permissions/index.scripted';
import { storage } from '@/platform/storage/index.scripted';
import { Analytics } from '@/services/analytics';
import { renderInApp } from '@/testing/renderInApp';
import { waitForRequests } from '@/testing/requests';
import { AddToCalendarButton } from './AddToCalendarButton';

const event = { id: 7, type: 'LIVE', title: 'Final', live: false, startDate: 0 } as const;
const track = jest.spyOn(Analytics, 'track');

beforeEach(async () => {
  Object.assign(calendar, { events: new Map(), viewed: [], outcome: 'save' });
  permissions.states.calendar = 'denied';
  storage.entries.clear();
  alert.shown.length = 0;
  await renderInApp(<AddToCalendarButton currentEvent={event} />);
  track.mockClear();
});

async function doubleTap() {
  const button = screen.getByRole('button', { name: 'Add to Calendar' });
  fireEvent.press(button);
  fireEvent.press(button);
  await act(waitForRequests);
}

test('an event is added once, then opened, and added again after its deletion', async () => {
  await doubleTap();
  expect([...calendar.events.values()]).toMatchObject([
    { title: 'Final', startDate: '1970-01-01T00:00:00.000Z', endDate: '1970-01-01T03:00:00.000Z' },
  ]);
  await doubleTap();
  expect(calendar.viewed).toEqual([...calendar.events.keys()]);
  expect(track.mock.calls).toEqual([['calendar.add', { id: 7, title: 'Final' }]]);

  calendar.events.clear();
  await doubleTap();
  expect([...calendar.events.keys()]).toEqual([await storage.get('calendar_7')]);
});

test.each([
  ['a cancelled dialog', 'granted', 'cancel', []],
  ['a failing dialog', 'granted', 'fail', ['']],
  ['a blocked permission', 'blocked', 'save', ['Calendar']],
] as const)('%s adds nothing', async (_, permission, outcome, alertTitles) => {
  permissions.states.calendar = permission;
  calendar.outcome = outcome;
  await doubleTap();
  expect(await storage.get('calendar_7')).toBeNull();
  expect(track).not.toHaveBeenCalled();
  expect(alert.shown.map(({ title }) => title)).toEqual(alertTitles);
});
