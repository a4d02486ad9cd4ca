/*
 * Tests the pop-ups through their visible buttons, with the real store, a test backend and
 * recorded links. Each test renders its pop-up through one helper, which then switches to fake
 * timers, so the closing animation has to be advanced by hand. The hooks below undo timers, spies
 * and opened links, which the tests would otherwise share.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import type { PromoNotification } from '@/api/promo';
import { links } from '@/platform/links/index.scripted';
import { Analytics } from '@/services/analytics';
import { PerformanceMonitor } from '@/services/performance';
import { getStore } from '@/store';
import { PromoActions, promoInitialState } from '@/store/promo/slice';
import { backend } from '@/testing/backend';
import { renderInApp } from '@/testing/renderInApp';
import { waitForRequests } from '@/testing/requests';
import { PerformanceMonitorToolbar, PromoPopUp, ReviewPopUp } from '.';

/**
 * getByRole throws when no button has this name, so each press also checks that the button is
 * still on screen.
 */
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const advance = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

/**
 * Fake timers start only after the reset and the first render, which therefore run in real time.
 * The three functions left real let promises and requests move on while the clock stands still.
 * The spy is set last, so events tracked during the render are not counted.
 */
async function show(element: ReactElement) {
  await backend.reset();
  await renderInApp(element);
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
  return jest.spyOn(Analytics, 'track');
}

afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
  links.opened.length = 0;
});

const webLink = { linkUrl: 'https://velk.example/offer' };

// The columns are the button, the link, the expected event and the opened addresses. In the last
// row the click is still reported although nothing is opened.
test.each<[string, PromoNotification['link'], string, string[]]>([
  ['Watch', webLink, 'promo.click', [webLink.linkUrl]],
  ['Dismiss', webLink, 'promo.dismiss', []],
  ['Watch', { linkUrl: 'javascript:alert(1)' }, 'promo.click', []],
])('a promo is closed once by %s: %j', async (button, link, event, opened) => {
  const track = await show(<PromoPopUp componentId="promo" />);
  const promo = { ...promoInitialState, id: 4, title: 'Offer', cta: 'Watch', link };
  await act(async () => getStore().dispatch(PromoActions.fetchPromoFulfilled(promo)));
  await press(button);
  // This second press falls into the closing animation, where the button is still there but must
  // have no effect.
  await press('Watch');
  // Outlasts the 600 ms closing animation, after which the overlay is dismissed and the response
  // is sent.
  await advance(1000);
  await waitForRequests();

  expect(track.mock.calls).toEqual([[event, { id: 4 }]]);
  expect(links.opened).toEqual(opened);
  expect(await backend.requests()).toContainEqual(
    expect.objectContaining({ method: 'PUT', path: '/promo-notification/4' }),
  );
});

// The second event of the first row is not tracked by the pop-up itself. The last row has two
// events because postponing also declines.
test.each([
  ['I love it', ['review.popup.positive.click', 'review.native.shown']],
  ["It's okay", ['review.popup.negative.click']],
  ['Close', ['review.popup.ask-again.click', 'review.popup.negative.click']],
])('the review pop-up reports "%s" once', async (button, events) => {
  const track = await show(<ReviewPopUp componentId="review" />);
  await press(button);
  await press(button);
  await advance(1000);
  expect(track.mock.calls.flat()).toEqual(events);
});

test('the toolbar numbers its snapshots across monitoring periods, and saves under a tag', async () => {
  const snapshot = jest.spyOn(PerformanceMonitor, 'snapshotPerformance');
  const save = jest.spyOn(PerformanceMonitor, 'saveResult');
  await show(<PerformanceMonitorToolbar componentId="bar" />);
  await press('Snapshot');
  // Both periods together must give exactly three numbered snapshots. The 2000 ms after each OFF
  // must add none, and the second period must not start again at 1.
  for (const duration of [2500, 1500]) {
    await press('Monitoring ON');
    await advance(duration);
    await press('Monitoring OFF');
    await advance(2000);
  }
  expect(snapshot.mock.calls.flat()).toEqual([
    { componentId: 'bar' },
    ...[1, 2, 3].map(number => ({ componentId: 'bar', type: `monitor ${number}` })),
  ]);

  await press('Save');
  await fireEvent.changeText(screen.getByLabelText('Tag'), 'home');
  await press('OK');
  expect(save).toHaveBeenCalledWith('home');
  expect(screen.queryByLabelText('Tag')).toBeNull();
});
