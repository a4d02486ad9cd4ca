/** @jest-environment node */
import { footballPublicationSchema } from '@/api/football';
import { liveAnnotationMessageSchema } from '@/api/liveAnnotation';
import * as s from '@/utils/schema';
import { getCatalogue } from '../catalogue/catalogueCache';
import { createRealtime } from '../realtime/channels';
import { createSimulator } from '../simulator/simulator';
import { createFeed } from './feed';
import { createSimulation } from './simulation';

const catalogue = getCatalogue('vlk.tarn', 'en', '');
const getFeed = (clock: number) => createFeed({ origin: '', catalogue }, clock);

/**
 * The fake timers are installed before the simulator exists, so that its time can be moved by
 * hand. The tests then read what reached the publish spy.
 */
function setupSimulator() {
  jest.useFakeTimers();
  const realtime = createRealtime();
  const simulator = createSimulator(realtime);
  const publish = jest.spyOn(realtime, 'publish');
  simulator.add(createSimulation(simulator, getFeed));
  // Channels carry JSON text, so each message is parsed against its schema, which checks the
  // format along with the content.
  const getPublished = <T>(channel: string, schema: s.Schema<T>) =>
    publish.mock.calls
      .filter(([name]) => name === channel)
      .map(([, text]) => s.parse(schema, JSON.parse(String(text)), channel));
  return { simulator, publish, getPublished };
}
// Fake timers would otherwise carry over into the next test.
afterEach(() => jest.useRealTimers());

test('every highlights video has the score of its match', () => {
  const feed = getFeed(0);
  // The dash of a score in the title marks a highlights video.
  const highlights = [...catalogue.vods.values()].filter(it => it.stats && it.title?.includes('–'));
  const titles = highlights.map(({ stats }) => {
    const match = feed.getMatch(String(stats?.id));
    return `${match?.homeTeam?.name} ${match?.homeTeamScore}–${match?.awayTeamScore} ${match?.awayTeam?.name}`;
  });

  // Without a fixed count, a filter that found nothing would compare two empty lists and pass.
  expect(titles).toHaveLength(30);
  expect(titles).toEqual(highlights.map(({ title }) => title));
});

test('a goal is annotated at its instant in the stream, and withdrawn when it is disallowed', () => {
  const { simulator, publish, getPublished } = setupSimulator();
  // A minute passes before the simulator is set running, and nothing may be published in it.
  jest.advanceTimersByTime(60_000);
  expect(publish).not.toHaveBeenCalled();

  const start = Date.now();
  simulator.configure({ isRunning: true, speed: 60 });
  // At speed 60 a second is a match minute, so 13 seconds take the main match from 52 to 65, the
  // minute in which the goal of 63 is taken back.
  jest.advanceTimersByTime(13_000);
  const messages = getPublished('football_annotations_1801', liveAnnotationMessageSchema);
  // The goal falls two seconds after the start, when the player shows the stream of 16 seconds ago.
  expect(messages[0]?.upsert).toMatchObject([
    { utcTimestamp: new Date(start - 14_000).toISOString(), metadata: { matchTime: 54 } },
  ]);
  expect(messages.at(-1)?.delete).toEqual([{ id: '1801-FOOTBALL_GOAL-63' }]);
});

test('the load test publishes at the requested rate until it is stopped', () => {
  const { simulator, getPublished } = setupSimulator();
  simulator.configure({ messagesPerSecond: 50 });
  jest.advanceTimersByTime(2000);
  // The first two seconds at 50 a second give the 100 messages expected below; the two seconds
  // after the stop must add none.
  simulator.configure({ messagesPerSecond: 0 });
  jest.advanceTimersByTime(2000);

  expect(getPublished('vlk.sandbox_prod_live_stats', footballPublicationSchema)).toHaveLength(100);
});
