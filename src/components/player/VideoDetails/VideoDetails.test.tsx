/*
 * Renders the details pane inside the app's test wrapper and checks what a user would find there.
 * A table of items covers which state label, tabs and buttons appear, and a second test covers the
 * tab order, the info lines and the favourites button. Tabs and buttons are compared by test id
 * and in order, so an extra one fails the test too.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import type { ContentItem } from '@/api/contentModel';
import { renderInApp } from '@/testing/renderInApp';
import { VideoDetails } from './VideoDetails';

/**
 * The duration is in seconds: 125 is 2 × 60 + 5, which the info tab shows as '02m 05s'.
 */
const film: ContentItem = { id: 1, type: 'VOD', title: 'Film', duration: 125, favourite: true };
const event: ContentItem = { id: 2, type: 'LIVE', title: 'Final', startDate: 1, live: false };
const props = {
  componentId: 'video',
  xeoToken: 'token',
  setFavourite: jest.fn(),
  navigateToLiveVideo: jest.fn(),
};

const getTestIds = (role: string) => screen.queryAllByRole(role).map(({ props }) => props.testID);

// Each row holds the item, its state label, its tabs and its buttons. An absent item stands for
// one still loading: it has no header, but the chat tab is there already.
test.each([
  [undefined, undefined, ['XEO_TAB'], []],
  [film, 'WATCHING NOW', ['INFO_TAB'], ['REMOVE_FROM_FAVOURITES_BUTTON']],
  [event, 'UPCOMING', ['INFO_TAB'], ['ADD_TO_CALENDAR_BUTTON']],
  [{ ...event, startDate: undefined }, 'UPCOMING', ['INFO_TAB'], []],
  [{ ...event, live: true }, 'LIVE NOW', ['XEO_TAB', 'INFO_TAB'], []],
])('the header and tabs of %j', async (content, state, tabs, buttons) => {
  await renderInApp(<VideoDetails {...props} content={content} />);
  // Without a header the query finds nothing, and the optional chain gives the undefined that the
  // first row expects.
  expect(screen.queryByText(/NOW$|UPCOMING/)?.children[0]).toBe(state);
  expect([getTestIds('tab'), getTestIds('button')]).toEqual([tabs, buttons]);
});

test('related videos come first, and the info tab leaves out empty lines', async () => {
  await renderInApp(
    <VideoDetails
      {...props}
      content={film}
      relatedVideos={[{ ...film, id: 3, title: 'Sequel' }]}
    />,
  );
  // No tab has been pressed yet, so this shows that the videos tab is the one open at first.
  expect(screen.getByText(/sequel/i)).toBeVisible();
  await fireEvent.press(screen.getByRole('tab', { name: 'INFO' }));
  expect(screen.getByText('02m 05s')).toBeVisible();
  expect(screen.queryByText('Description:')).toBeNull();

  await fireEvent.press(screen.getByRole('button', { name: 'Remove from Favorites' }));
  expect(props.setFavourite).toHaveBeenCalledTimes(1);
});
