/*
 * Checks how annotations are split into halves and how a video session loads them. The table and
 * the identity test run the reducer alone on annotations built from short ids; the last test runs
 * the sagas in a signed-in app against a test backend.
 */
import type { LiveAnnotation } from '@/api/liveAnnotation';
import { buildConfig } from '@/config/build';
import { startWatchers } from '@/store';
import { VideoActions } from '@/store/video/actions';
import { VideoSelectors } from '@/store/video/selectors';
import { videoSagas } from '@/store/video/watchers';
import { setupSignedInApp } from '@/testing/setupSignedInApp';
import { type LiveAnnotationAction, LiveAnnotationActions } from './actions';
import { liveAnnotationInitialState, liveAnnotationReducer } from './reducer';
import { LiveAnnotationSelectors } from './selectors';
import { liveAnnotationSagas } from './watchers';

startWatchers(liveAnnotationSagas, videoSagas);
// This also undoes the realm that the last test replaces.
afterEach(() => jest.restoreAllMocks());

const sessionId = 'tv';

/** "H45" is half time, "F90" full time, and "G12" a goal in minute 12. */
function annotation(id: string): LiveAnnotation {
  // For "G12" this gives minute 12 and a timestamp of 720,000 ms, so sorting by either gives the
  // same order.
  const matchTime = Number(id.slice(1));
  const event = id[0] === 'H' ? 'FIRST_HALF_END' : 'SECOND_HALF_END';
  return {
    id,
    utcTimestamp: new Date(matchTime * 60_000).toISOString(),
    metadata:
      id[0] === 'G'
        ? { type: 'FOOTBALL_GOAL', matchTime }
        : { type: 'FOOTBALL_PERIOD_EVENT', event, matchTime },
  };
}
const list = (ids: string) => ids.split(' ').map(annotation);
const fetched = (ids: string) =>
  LiveAnnotationActions.fetchSuccess({ sessionId, json: '', annotations: list(ids) });
const added = (ids: string) =>
  LiveAnnotationActions.addLiveAnnotation({ sessionId, liveAnnotations: list(ids) });
const deleted = (ids: string) =>
  LiveAnnotationActions.deleteLiveAnnotation({ sessionId, liveAnnotations: list(ids) });

// Each row holds a name, the actions, the expected ids with a bar between the halves, and both end
// times. In the first row G95 comes after the F93 marker and belongs to neither half. In the
// third, G9 joins the first half behind H45 because new items are appended, and the repeated G60
// is added once.
test.each<[string, LiveAnnotationAction[], string, unknown[]]>([
  ['a whole match', [fetched('G1 G2 H47 G50 F93 G95')], 'G1 G2 H47 | G50 F93', [47, 93]],
  ['a document without markers', [fetched('G1 G50')], 'G1 G50 |', ['', '']],
  ['upserts', [fetched('G1 H45 G50'), added('G60 G1 G9 G60')], 'G1 H45 G9 | G50 G60', [45, '']],
  [
    'an upserted marker',
    [fetched('G1'), added('G50 H45'), added('G60')],
    'G1 G50 H45 | G60',
    ['', ''],
  ],
  ['a deletion', [fetched('G1 H45 G50 G60'), deleted('G50 G1 G7')], 'H45 | G60', [45, '']],
  ['an upsert without a document', [added('H45 G50')], 'H45 G50 |', [undefined, undefined]],
])('the halves after %s', (_case, actions, halves, endTimes) => {
  // The actions are replayed in order from the initial state.
  const session = actions.reduce(liveAnnotationReducer, liveAnnotationInitialState).sessions[
    sessionId
  ];
  const getIds = (half: LiveAnnotation[] = []) => half.map(({ id }) => id);

  // An empty second half leaves a bare bar at the end, as in "G1 G50 |".
  expect(
    [...getIds(session?.firstHalfAnnotations), '|', ...getIds(session?.secondHalfAnnotations)].join(
      ' ',
    ),
  ).toBe(halves);
  // Without a fetched document the end times are undefined, while a document without markers gives
  // empty strings.
  expect([session?.firstHalfEndTime, session?.secondHalfEndTime]).toEqual(endTimes);
});

test('a repeated upsert and an unknown deletion keep the state', () => {
  const state = liveAnnotationReducer(undefined, fetched('G1 H45 G50'));
  // toBe compares references, so an equal copy of the state would fail here.
  expect([added('G50'), deleted('G7')].reduce(liveAnnotationReducer, state)).toBe(state);
});

test('a match’s video session fetches its annotations, and plays without them', async () => {
  jest.replaceProperty(buildConfig, 'VELK_REALM', 'vlk.tarn');
  const app = await setupSignedInApp();
  // The empty answer is used once, so the reload further down gets the backend's regular document.
  await app.backend.override('GET', '/football/annotations/1801', { body: {}, times: 1 });
  app.dispatch(
    VideoActions.createVideoSessionRequest({ sessionId, videoId: 2002, videoType: 'LIVE' }),
  );
  await app.waitForRequests();
  expect(VideoSelectors.getVideoSession(app.state, sessionId)?.video.hls).toHaveLength(1);
  expect(app.state.liveAnnotation.sessions).toEqual({});
  // The request is kept although its answer had no annotations.
  expect(LiveAnnotationSelectors.getRequest(app.state, sessionId)?.json).toMatch(/1801$/);

  app.dispatch(VideoActions.reloadVideoSessionRequest({ sessionId }));
  await app.waitForRequests();
  // The empty object matches whatever comes first in the second half, but the array must have
  // exactly two items.
  expect(app.state.liveAnnotation.sessions[sessionId]).toMatchObject({
    homeTeam: { shortName: 'KEL' },
    live: 'football_annotations_1801',
    firstHalfEndTime: 45,
    secondHalfAnnotations: [{}, { metadata: { type: 'FOOTBALL_GOAL', matchTime: 49 } }],
  });

  // After an absence, the document is requested again.
  const before = app.state.liveAnnotation.sessions[sessionId];
  const request = LiveAnnotationSelectors.getRequest(app.state, sessionId);
  if (request) app.dispatch(LiveAnnotationActions.fetchSuccess({ ...request, annotations: [] }));
  // Spreading the earlier session proves that the teams and the other details survive. The first
  // half's end time goes from 45 to an empty string, since its marker is gone.
  expect(app.state.liveAnnotation.sessions[sessionId]).toEqual({
    ...before,
    firstHalfAnnotations: [],
    secondHalfAnnotations: [],
    firstHalfEndTime: '',
  });
});
