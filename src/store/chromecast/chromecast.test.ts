/*
 * Checks the cast reducer and the conversion of subtitles. A list of actions builds one running
 * cast, and each case of the table applies a single further action to it. The cases share that
 * state, so they depend on a reducer that returns new objects instead of changing its input.
 */
import {
  ChromecastActions,
  ChromecastControllerActions as Controller,
  ChromecastListenerActions as Listener,
} from './actions';
import { formatSubtitle } from './mediaInfo';
import { chromecastInitialState, chromecastReducer } from './reducer';

/**
 * Also the base of the subtitle track below, which overrides the id and the type.
 */
const audio = { id: 3, type: 'AUDIO', name: 'Spanish', language: 'es' };
/**
 * The actions are applied from top to bottom, each to the result of the one before, and the start
 * and the video name the same session.
 */
const casting = [
  Listener.updateDeviceCastState('CONNECTED'),
  Controller.start({ sessionId: 'tv' }),
  Controller.setVideo({ id: 7, type: 'VOD', sessionId: 'tv' }),
  Listener.updateDeviceMediaState('VIDEO_STARTED'),
  Listener.updateSelectedTracks([3]),
  Listener.updateSelectedTracks([5]),
  Listener.updateTracks([audio, { ...audio, id: 5, type: 'SUBTITLES' }]),
  Listener.updateSelectedAudioTrack(3),
].reduce(chromecastReducer, chromecastInitialState);

// Track 5 is selected before the audio selection adds 3, hence [5, 3]. The update's SUBTITLES
// track does not appear in textTracks.
test('a started cast holds its video and tracks', () => {
  expect(casting).toMatchObject({
    casting: true,
    isWaitingForCast: false,
    mediaState: 'PLAYING',
    videoSessionId: 'tv',
    trackMenuData: { selectedTracks: [5, 3], audioTracks: [audio], textTracks: [] },
  });
});

// Each expected state is complete, since toEqual compares the whole of it. A field that changes by
// accident therefore fails the case too.
test.each([
  [Listener.updateDeviceMediaState('VIDEO_PAUSED'), { ...casting, mediaState: 'PAUSED' }],
  [Listener.updateDeviceMediaState('VIDEO_IDLE'), casting],
  [Controller.pause(), { ...casting, playing: false, mediaState: 'PENDING' }],
  [
    ChromecastActions.error('connectionError'),
    { ...casting, playing: false, mediaState: 'ENDED', error: 'connectionError' },
  ],
  [
    Listener.updateDeviceCastState('NOT_CONNECTED'),
    {
      ...chromecastInitialState,
      available: true,
      castState: 'NOT_CONNECTED',
      trackMenuData: casting.trackMenuData,
    },
  ],
  [Listener.updateDeviceCastState('NO_DEVICES_AVAILABLE'), chromecastInitialState],
])('%j during a cast', (action, expected) => {
  expect(chromecastReducer(casting, action)).toEqual(expected);
});

// The .srt file is left out before the numbering, so es.vtt gets 1 and not 2. Its name comes from
// lang, as it has no language.
test('only WebVTT subtitles become tracks, numbered from 0', () => {
  const subtitles = [
    { url: 'en.vtt', language: 'en' },
    { url: 'de.srt', language: 'de' },
    { url: 'es.vtt', lang: 'es' },
  ];
  expect(formatSubtitle(subtitles)).toMatchObject([
    { id: 0, name: 'en', type: 'SUBTITLES' },
    { id: 1, name: 'es', type: 'SUBTITLES' },
  ]);
});
