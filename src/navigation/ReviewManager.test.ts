/*
 * Runs the review counter on scripted storage with a fixed clock. Each case seeds the stored
 * values, counts one screen view, and compares what is stored afterwards and whether a pop-up was
 * opened. The last test covers the choice between the in-app dialog and the store page.
 */
import { Provider } from 'react-redux';
import { links } from '@/platform/links/index.scripted';
import { navigation } from '@/platform/navigation/index.scripted';
import { storage } from '@/platform/storage/index.scripted';
import { storeReview } from '@/platform/storeReview/index.scripted';
import { registerScreens } from '@/screens/registerScreens';
import { Analytics } from '@/services/analytics';
import { getStore } from '@/store';
import { setupApp } from '@/testing/setupApp';
import { ReviewManager } from './ReviewManager';

/**
 * Months count from 1, and lower numbers reach into the year before: `day(0, 1)` is 1 December
 * 2025 and `day(-1, 30)` is 30 November 2025.
 */
const day = (month: number, date: number) => new Date(2026, month - 1, date).getTime() / 1000;
const TODAY = day(2, 28);
const KEYS = ['score', 'dayScore', 'prevDay', 'lastRated', 'lastShown'];
/**
 * There is no `score` or `dayScore`, because a prompt removes both.
 */
const PROMPTED = { prevDay: TODAY, lastRated: TODAY, lastShown: TODAY };

registerScreens(Provider, getStore());
beforeEach(async () => {
  await setupApp();
  navigation.reset();
  // Five seconds past midnight, so that a stored day equals TODAY only if it was cut to the start
  // of the day.
  jest.spyOn(Date, 'now').mockReturnValue(TODAY * 1000 + 5000);
});
afterEach(() => jest.restoreAllMocks());

const full = { score: 100, dayScore: 1, prevDay: TODAY };

// A prompt needs three months since the last rating: 1 December gives 1 March, which is too soon,
// while 30 November gives the end of February, which is not. With 99 points, the view that makes
// it 100 also prompts.
test.each<[string, object, object]>([
  ['a fresh install', {}, { score: 1, dayScore: 1, prevDay: TODAY }],
  ['a corrupt score', { score: '{' }, { score: 1, dayScore: 1, prevDay: TODAY }],
  ['the daily cap', { ...full, score: 60, dayScore: 50 }, { ...full, score: 60, dayScore: 50 }],
  ['a new day', { score: 50, dayScore: 50, prevDay: day(2, 27) }, { ...full, score: 51 }],
  ['the last point', { ...full, score: 99 }, PROMPTED],
  ['a recent prompt', { ...full, lastRated: day(0, 1) }, { ...full, lastRated: day(0, 1) }],
  ['a recent refusal', { ...full, lastShown: day(2, 1) }, { ...full, lastShown: day(2, 1) }],
  ['three months after a prompt', { ...full, lastRated: day(-1, 30) }, PROMPTED],
])('a screen view is counted: %s', async (_, stored, expected) => {
  for (const [key, value] of Object.entries(stored)) await storage.set(key, String(value));
  await ReviewManager.addPoint();
  const entries = [...storage.entries].filter(([key]) => KEYS.includes(key));
  expect(Object.fromEntries(entries.map(([key, value]) => [key, Number(value)]))).toEqual(expected);
  // Compared by identity, so a row that expects a pop-up must use PROMPTED itself and not a copy.
  expect(navigation.tree().overlays).toHaveLength(expected === PROMPTED ? 1 : 0);
});

test('the store page opens only when the in-app dialog is unavailable', async () => {
  const track = jest.spyOn(Analytics, 'track');
  await ReviewManager.rateToStore();
  storeReview.isAvailable = false;
  await ReviewManager.rateToStore();
  expect(track.mock.calls).toEqual([['review.native.shown']]);
  expect(links.opened).toEqual(['https://play.google.com/store/apps/details?id=vlk.ostrel']);
});
