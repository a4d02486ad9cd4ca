/*
 * Runs the device adapter with a fake native module and inspects the view tree that would be
 * drawn, which covers saving, filtering and rendering together.
 */
import { NativeModules } from 'react-native';

const mockDraw = jest.fn();
NativeModules.AndroidWidget = {
  getWidgetInfo: async () => [{ widgetId: 7 }],
  drawWidgetById: mockDraw,
};

const { upcomingWidget } = jest.requireActual<typeof import('.')>('./index.ts');

const HOUR = 3_600_000;
const event = (id: string, start: number) => ({
  id,
  title: `Event ${id}`,
  startDate: String(Date.now() + start),
  endDate: String(Date.now() + start + 2 * HOUR),
  thumbnailUrl: 'https://velk.example/thumbnail.jpg',
});

/** Runs the update and returns the view tree that the library sends to Android. */
async function render(update: () => void) {
  // The promise is prepared before the update starts, so that the drawing cannot be missed.
  const tree = new Promise(resolve => mockDraw.mockImplementationOnce(resolve));
  update();
  return JSON.stringify(await tree);
}

test('the widget links to the events that have not ended, and says when there are none', async () => {
  const translation = { translation_no_result: 'Nichts geplant', translation_title: 'Demnächst' };
  const empty = await render(() =>
    upcomingWidget.setLocalisation({ isRtl: false, language: 'de', region: 'DE', translation }),
  );
  expect(empty).toContain('Nichts geplant');

  // This start becomes NaN when it is read, and NaN is not above 0, so the event is left out
  // although its end lies ahead.
  const undated = { ...event('4', 0), startDate: 'undefined' };
  // Event 1 ended an hour ago, while event 2 is halfway through its two hours and stays.
  const list = await render(() =>
    upcomingWidget.setUpcomingEvents([
      event('1', -3 * HOUR),
      event('2', -HOUR),
      event('3', HOUR),
      undated,
    ]),
  );
  expect(list).toContain('Demnächst');
  expect(list.match(/ostrel:[^"]*/g)).toEqual([
    'ostrel://live/2?fromWidget=1',
    'ostrel://live/3?fromWidget=1',
  ]);
});
