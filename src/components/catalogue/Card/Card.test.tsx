/*
 * Renders the cards and checks what a user gets from them: the accessibility label, the visible
 * texts and badges, the progress width and the target of a press. The cases share one frame and
 * one granted video, and override just the fields under test. Most expectations are literal
 * strings, so changes to the wording or order of the labels show up here.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AccessTypes, EContentType, PlaylistImageTypes } from '@/api/contentModel';
import { Screens } from '@/config/screens';
import { navigation } from '@/platform/navigation/index.scripted';
import { Analytics } from '@/services/analytics';
import { renderInApp } from '@/testing/renderInApp';
import { CardProgress, NewsCard, PlaylistCard, VideoCardLive, VideoCardVod } from '.';

const { GEOBLOCKED, GRANTED, GRANTED_ON_SIGN_IN } = AccessTypes;
const frame = { componentId: 'home', cardWidth: 306, cardHeight: 172 };
const video = { ...frame, id: 7, type: EContentType.VOD, title: 'Finals', accessLevel: GRANTED };
/**
 * A function, so that it reads the button at the time of the call, after rendering. It expects
 * exactly one button on the screen.
 */
const label = () => screen.getByRole('button').props.accessibilityLabel;

// 3599 seconds are one short of an hour and read as 59m 59s. A missing access level gets the same
// label as one granted on sign-in. For a geo-blocked video, the realm's mode decides whether the
// broadcaster or a general message is named.
test.each([
  [GRANTED, 'HIDE', 'Finals, 59m 59s'],
  [GRANTED_ON_SIGN_IN, 'HIDE', 'Finals, 59m 59s, Sign in to watch'],
  [undefined, 'HIDE', 'Finals, 59m 59s, Sign in to watch'],
  [GEOBLOCKED, 'HIDE', 'Finals, 59m 59s, This event is not available in your region'],
  [GEOBLOCKED, 'SHOW', 'Finals, 59m 59s, Available On Kanal Nord'],
] as const)(
  'the label of a %s video with the geo-blocking mode %s',
  async (accessLevel, mode, expected) => {
    const card = { ...video, accessLevel, localBroadcasters: [{ name: 'Kanal Nord' }] };
    const realm = { geoBlockedContentDisplayMode: mode };
    await renderInApp(<VideoCardVod {...card} duration={3599} />, { realm });
    expect(label()).toBe(expected);
    expect(screen.queryAllByText('Kanal Nord')).toHaveLength(mode === 'SHOW' ? 1 : 0);
  },
);

// 2160 is the lowest height that shows the 4K badge; 2159 just misses it. Hidden metadata and
// posters leave the duration alone, where 754 seconds are 12 minutes and 34 seconds.
test.each([
  [{ maxHeight: 2160 }, ['12:34', '4K', 'Finals']],
  [{ maxHeight: 2159, isAudioOnly: true }, ['12:34', 'Audio Only', 'Finals']],
  [{ maxHeight: 2160, hideMetadata: true }, ['12:34']],
  [{ maxHeight: 2160, isPoster: true }, ['12:34']],
])('a video with %p shows %p', async (overrides, texts) => {
  await renderInApp(<VideoCardVod {...video} {...overrides} duration={754} />);
  // Collects the non-empty texts in render order, so an extra badge or a changed order fails too.
  expect(screen.getAllByText(/./).map(text => text.children.join(''))).toEqual(texts);
});

// The start date is built in local time, so the expected text is midnight whatever the time zone
// of the machine.
test.each([
  [true, 'LIVE'],
  [false, '12:00 AM, 01/01/70'],
])('an event with live = %p has the badge %s', async (live, badge) => {
  await renderInApp(
    <VideoCardLive {...video} live={live} startDate={new Date(1970, 0).getTime()} />,
  );
  expect(screen.getByText(badge)).toBeOnTheScreen();
});

// The exact label also proves that a missing date leaves no trailing comma behind.
test.each([
  ['an event', <VideoCardLive key="event" {...video} />],
  ['a news item', <NewsCard key="news" {...frame} itemId={7} title="Finals" />],
])('%s without a date shows none', async (_, card) => {
  await renderInApp(card);
  expect(label()).toBe('Finals');
});

// 1 of 600 seconds is about 0.17% and becomes 1%, while 700 of 600 is about 116.7% and becomes
// 117%.
test('progress is rounded up and may exceed 100%', async () => {
  await renderInApp(
    <>
      <CardProgress duration={600} watchProgress={1} />
      <CardProgress duration={600} watchProgress={700} />
    </>,
  );
  expect(screen.toJSON()).toMatchObject([
    { children: [{ props: { style: [{}, { width: '1%' }] } }] },
    { children: [{ props: { style: [{}, { width: '117%' }] } }] },
  ]);
});

// `none` turns into NaN through `Number`, which stands for a playlist without a usable count and
// must show no badge.
test.each([
  ['1', '1 VIDEO'],
  ['12', '12 VIDEOS'],
  ['none', undefined],
])('a playlist of %p videos has the badge %p', async (vodCount, badge) => {
  const playlist = { id: 3, type: EContentType.PLAYLIST, vodCount: Number(vodCount) };
  await renderInApp(
    <PlaylistCard {...frame} playlist={playlist} playlistImageType={PlaylistImageTypes.TITLE} />,
  );
  expect(screen.queryByText(/VIDEO/)?.children.join('')).toBe(badge);
});

// Updating the mounted card instead of rendering a new one imitates recycling: a press handler
// that kept the first item would report and open id 1.
test('a recycled news card opens its current item', async () => {
  const track = jest.fn();
  jest.spyOn(Analytics, 'track').mockImplementation(track);
  const card = (itemId: number) => (
    <NewsCard {...frame} itemId={itemId} title={`News ${itemId}`} feedName="club" />
  );
  navigation.registerComponent(Screens.NEWS_ITEM, () => null);
  // The root's id has to match the `componentId` in `frame`, since the card navigates from there.
  await navigation.setRoot({ stack: { children: [{ component: { id: 'home', name: 'home' } }] } });
  const { update } = await renderInApp(card(1));
  update(card(2));
  fireEvent.press(screen.getByRole('button'));
  expect(track).toHaveBeenCalledWith('news.card.click', { id: 2, title: 'News 2' });
  await waitFor(() => expect(navigation.top()).toMatchObject({ props: { itemId: 2 } }));
});
