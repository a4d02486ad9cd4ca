/*
 * Presses a call-to-action button in a rendered app and checks where it leads. Tracking and
 * casting are replaced by mocks, while navigation runs against the scripted platform, so the tests
 * can read the screen on top and its props.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { type CallToAction, CtaLinkTypes } from '../../api/contentModel';
import { AppScreenState, Screens } from '../../config/screens';
import { buildRootLayout, track } from '../../navigation';
import { navigation } from '../../platform/navigation/index.scripted';
import { registerScreens } from '../../screens/registerScreens';
import { getStore } from '../../store';
import { initialState } from '../../store/slices';
import { renderInApp } from '../../testing/renderInApp';
import { ButtonCTA, CTAButtonTypes, startChromeCast } from '.';

registerScreens(Provider, getStore());
const sent = jest.fn();
/**
 * Answers that nothing is being cast to, unless a test says otherwise.
 */
const cast = jest.fn(() => false);
beforeEach(() => {
  // Forgets the recorded calls but keeps return values: the `true` set in the casting test still
  // holds in the test after it.
  jest.clearAllMocks();
  track.fill(sent);
  startChromeCast.fill(cast);
});

const video = { id: 7, type: 'VOD', accessLevel: 'GRANTED' } as const;
/**
 * Contents are keyed by type and id, so the video with id 7 is found under `VOD.7`.
 */
const state = {
  ...initialState,
  content: { ...initialState.content, contents: { 'VOD.7': { ...video, title: 'Final' } } },
};

/**
 * The root has to be set before rendering, because the button takes its `componentId` from the
 * screen on top.
 */
async function press(link: CallToAction['link']) {
  navigation.reset();
  await navigation.setRoot(buildRootLayout(AppScreenState.APP));
  await renderInApp(
    <ButtonCTA
      type={CTAButtonTypes.primary}
      componentId={navigation.top()?.id ?? ''}
      data={{ link }}
      trackingData={{ name: 'carousel.cta.primary', bucketId: '3' }}
    />,
    { state },
  );
  fireEvent.press(screen.getByText('WATCH NOW'));
}

const { SECTION, EXTERNAL, CONTENT, ADD_TO_WATCHLIST } = CtaLinkTypes;
const playlist = { id: 9, type: 'PLAYLIST', title: 'Finals' };

// Each row holds the link, the screen it should open and the props that screen should get.
test.each<[CallToAction['link'], Screens, object]>([
  [{ type: SECTION, name: 'cup' }, Screens.CUSTOM_SECTION, { section: 'cup' }],
  [{ type: CONTENT, event: playlist }, Screens.PLAYLIST, { playlistInfo: playlist }],
  [
    { type: EXTERNAL, url: 'https://velk.example' },
    Screens.WEB_BROWSER,
    { link: 'https://velk.example' },
  ],
])('%p opens %s', async (link, name, props) => {
  await press(link);
  await waitFor(() => expect(navigation.top()).toMatchObject({ name, props }));
  expect(sent).toHaveBeenCalledWith('carousel.cta.primary', { bucketId: '3' });
  expect(cast).not.toHaveBeenCalled();
});

// Casting does not replace opening: the same press also makes the video the current one in the
// store.
test('a video goes to the device that is cast to and opens here', async () => {
  cast.mockReturnValue(true);
  await press({ type: CONTENT, event: video });
  expect(cast).toHaveBeenCalledWith(video);
  await waitFor(() => expect(getStore().getState().video.currentVideo).toMatchObject({ id: 7 }));
});

test('what no button can do is counted only', async () => {
  await press({ type: ADD_TO_WATCHLIST });
  // The one call is the tracking of the press; the home screen stays on top.
  expect(sent).toHaveBeenCalledTimes(1);
  expect(navigation.top()?.name).toBe(Screens.HOME);
});
