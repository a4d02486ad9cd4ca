/*
 * Presses a rendered call-to-action button and checks where the press leads, using scripted
 * navigation and a mocked analytics call. Services and screens are set up once, and each press
 * then starts from a fresh root layout. The cases cover links that open a screen, a video that
 * ends up in the store, and a link type that is tracked without navigating.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { type CtaData, CtaLinkTypes } from '@/api/contentModel';
import { AppScreenState, Screens } from '@/config/screens';
import { buildRootLayout } from '@/navigation';
import { navigation } from '@/platform/navigation/index.scripted';
import { registerScreens } from '@/screens/registerScreens';
import { Analytics } from '@/services/analytics';
import { getStore } from '@/store';
import { initialState } from '@/store/slices';
import { renderInApp } from '@/testing/renderInApp';
import { setupServices } from '@/testing/setupServices';
import { ButtonCTA, CTAButtonTypes } from './ButtonCTA';

beforeAll(setupServices);

registerScreens(Provider, getStore());
const track = jest.fn();
// Clearing drops the calls recorded by earlier tests, which the exact call count in the last test
// depends on.
beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(Analytics, 'track').mockImplementation(track);
});

const video = { id: 7, type: 'VOD', accessLevel: 'GRANTED' } as const;
/**
 * The key `VOD.7` is made of the video's type and id, so it has to change together with them.
 */
const state = {
  ...initialState,
  content: { ...initialState.content, contents: { 'VOD.7': { ...video, title: 'Final' } } },
};

/**
 * The root has to be set before rendering, because the button takes its `componentId` from the
 * screen on top at that moment. The data has no `ctaText`, so the button is found by its fallback
 * label.
 */
async function press(link: CtaData['link']) {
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

test.each<[CtaData['link'], Screens, object]>([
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
  expect(track).toHaveBeenCalledWith('carousel.cta.primary', { bucketId: '3' });
});

// Checks the current video in the store rather than the top screen, and waits because the result
// may arrive after the press.
test('a video opens in the player', async () => {
  await press({ type: CONTENT, event: video });
  await waitFor(() => expect(getStore().getState().video.currentVideo).toMatchObject({ id: 7 }));
});

// The home screen of the fresh root is still on top, which shows that the press did not navigate.
test('an unsupported link type is tracked and opens nothing', async () => {
  await press({ type: ADD_TO_WATCHLIST });
  expect(track).toHaveBeenCalledTimes(1);
  expect(navigation.top()?.name).toBe(Screens.HOME);
});
