/** @jest-environment node */
import { footballPublicationSchema } from '@/api/football';
import { matchStatsSchema } from '@/api/football/schemas';
import { liveAnnotationMessageSchema } from '@/api/liveAnnotation';
import { FootballLiveStatTransformers } from '@/store/footballLiveStat/transformers';
import * as s from '@/utils/schema';
import { getCatalogue } from '../catalogue/catalogueCache';
import { createRealtime } from '../realtime/channels';
import { createSessions } from '../sessions/sessions';
import { createSimulator } from '../simulator/simulator';
import { createFeed } from './feed';
import { createSimulation } from './simulation';

const { normalizeData, normalizeLiveUpdateData } = FootballLiveStatTransformers;
const catalogue = getCatalogue('vlk.tarn', 'en', '');
const getFeed = (clock: number) => createFeed({ origin: '', catalogue }, clock);

function setupSimulator() {
  jest.useFakeTimers();
  const [realtime, simulator] = [createRealtime(), createSimulator()];
  const publish = jest.spyOn(realtime, 'publish');
  simulator.add(createSimulation({ realtime, simulator, sessions: createSessions() }, getFeed));
  const getPublished = <T>(channel: string, schema: s.Schema<T>) =>
    publish.mock.calls
      .filter(([name]) => name === channel)
      .map(([, text]) => s.parse(schema, JSON.parse(String(text)), channel));
  return { simulator, publish, getPublished };
}
afterEach(() => jest.useRealTimers());

test('every highlights video has the score of its match', () => {
  const feed = getFeed(0);
  const highlights = [...catalogue.vods.values()].filter(it => it.stats && it.title?.includes('–'));
  const titles = highlights.map(({ stats }) => {
    const match = feed.getMatch(String(stats?.id));
    return `${match?.homeTeam.name} ${match?.homeTeamScore}–${match?.awayTeamScore} ${match?.awayTeam.name}`;
  });

  expect(titles).toHaveLength(30);
  expect(titles).toEqual(highlights.map(({ title }) => title));
});

test('a client that follows the messages ends with the match that a new fetch returns', () => {
  const { simulator, publish, getPublished } = setupSimulator();
  const fetchMatch = (clock: number) =>
    normalizeData(s.parse(matchStatsSchema, getFeed(clock).getMatch('1801'), 'match'));
  jest.advanceTimersByTime(60_000);
  expect(publish).not.toHaveBeenCalled();

  const start = Date.now();
  simulator.configure({ isRunning: true, speed: 60 });
  jest.advanceTimersByTime(40_000);
  const followed = getPublished('vlk.sandbox_prod_live_stats', footballPublicationSchema)
    .map(({ message }) => message)
    .filter(message => 'externalSources' in message && message.externalSources[0].id === 'g1801')
    .reduce((match, message) => normalizeLiveUpdateData(message, match), fetchMatch(0));
  expect(followed).toMatchObject({ homeTeamScore: 4, matchData: { matchStatus: 'FULL_TIME' } });
  // No message carries a club's form.
  const { homeTeam, awayTeam } = followed;
  expect(followed).toEqual({ ...fetchMatch(40), homeTeam, awayTeam });

  // The goal falls two seconds after the start, when the player shows the stream of 16 seconds ago.
  const [goal] = getPublished('football_annotations_1801', liveAnnotationMessageSchema);
  expect(goal?.upsert).toMatchObject([
    { utcTimestamp: new Date(start - 14_000).toISOString(), metadata: { matchTime: 54 } },
  ]);
});

test('the load test publishes at the requested rate until it is stopped', () => {
  const { simulator, getPublished } = setupSimulator();
  simulator.configure({ messagesPerSecond: 50 });
  jest.advanceTimersByTime(2000);
  simulator.configure({ messagesPerSecond: 0 });
  jest.advanceTimersByTime(2000);

  expect(getPublished('vlk.sandbox_prod_live_stats', footballPublicationSchema)).toHaveLength(100);
});
