/*
 * Builds the "player" section, where an item's id decides which playback behaviour it stands for.
 * Videos are made by a local `clip` helper and live items by the builder's `event`, both with ids
 * from `PlaybackCases`. They are gathered in themed arrays first, because the tracks also feed a
 * playlist and the list of linked videos. The hero and the rows are put together last, once the
 * playlist has an id to link to.
 */
import type { ContentItem } from '@/api/contentModel';
import type { ImageKind } from '../../images/kinds';
import type { CatalogueBuilder } from '../builder/builder';
import { PlaybackCases as Case } from '../playbackCases';
import { LONG_LIGHT } from '../streams';

/**
 * The order decides which image a clip gets, as `clip` picks by id.
 */
const SCENES: ImageKind[] = ['mountains', 'sea', 'forest', 'desert', 'city'];

/** A section with one item for each playback case. */
export function addPlayerSection(builder: CatalogueBuilder) {
  const { vod, event, playlist, row, feature, hero, watch, section, image, catalogue } = builder;
  // The image follows from the id: with five scenes, id 7 gives 7 % 5 = 2, which is the forest.
  // `duration` is set from the stream's own length beside the nominal one minute. `details` is
  // spread last, so a case can override the id or the duration.
  const clip = (id: number, title: string, description: string, details?: Partial<ContentItem>) =>
    vod(title, description, SCENES[id % SCENES.length] ?? 'sea', 1, {
      id,
      duration: LONG_LIGHT.seconds,
      ...details,
    });

  const features = [
    clip(
      Case.EVERYTHING,
      'Chapters and languages',
      'Four chapters, subtitles and two audio tracks.',
    ),
    clip(Case.SPANISH_AUDIO, 'Starts in Spanish', 'Its second audio track is preselected.', {
      audioTracks: [
        { name: 'en', preselection: 'NONE' },
        { name: 'es', preselection: 'PRESELECTED' },
      ],
    }),
    clip(Case.WATERMARK, 'With a watermark', 'A logo stays in the top right corner.', {
      watermark: {
        imageUrl: image('logo', 'Ostrel One'),
        position: 'TOP_RIGHT',
        display: { dimension: 'HEIGHT', percentage: 15 },
      },
    }),
    clip(Case.AUDIO_ONLY, 'Audio only', 'The poster stays while the sound plays.', {
      audioOnly: true,
    }),
  ];
  const ads = [
    clip(Case.AD, 'One ad', 'Six seconds, then the film.'),
    clip(Case.AD_POD, 'Two ads', 'The second one can be skipped.'),
    clip(Case.AD_FAILING, 'An ad that fails', 'The film plays all the same.'),
    clip(Case.AD_HANGING, 'An ad that hangs', 'The film starts after a short wait.'),
  ];
  // Kept in a variable because the row below needs a different view of the same item.
  const revoked = clip(Case.NO_ACCESS, 'No access', 'Access ended after the row was loaded.', {
    accessLevel: 'GEOBLOCKED',
  });
  // The last entry is a copy of `revoked` that claims to be granted, while the object made by
  // `clip` stays geoblocked. The row therefore looks playable, and the refusal comes at playback.
  // `as const` keeps the access level a literal type instead of a plain string.
  const failures = [
    clip(Case.FIRST_SOURCES_FAIL, 'The first sources fail', 'The third one plays.'),
    clip(Case.ALL_SOURCES_FAIL, 'All sources fail', 'The player offers a retry.'),
    clip(Case.NO_STREAM, 'No stream', 'The backend returns no source.'),
    clip(Case.DASH_ONLY, 'DASH only', 'The player needs HLS, so it shows an error.'),
    { ...revoked, accessLevel: 'GRANTED' as const },
  ];
  const refusals = [
    clip(Case.ERROR_401, 'Not allowed', 'Playback is refused with code 401.'),
    clip(Case.ERROR_403, 'Wrong territory', 'Playback is refused with code 403.'),
    clip(Case.ERROR_409, 'Too many streams', 'Playback is refused with code 409.'),
    clip(Case.ERROR_404, 'Session expired', 'Code 404: playing this signs you out.'),
  ];
  // The number after the image is the start in hours from now: 50 is two days and two hours ahead,
  // and -1 is an hour ago. With 12 hours in all, the last event has about eleven left.
  const events = [
    // Without dates it is in no list of coming events, so its minute starts when this section is opened.
    event('Live in a minute', 'Wait for the countdown, and the stream starts.', 'stage', 0, {
      id: Case.STARTING_SOON,
      startDate: undefined,
      endDate: undefined,
    }),
    event('The day after tomorrow', 'Add it to your calendar.', 'mountains', 50, {
      id: Case.UPCOMING,
      location: 'Kaldre village square',
    }),
    event('Live after an ad', 'Six seconds, then the stream.', 'stadium', -1, {
      id: Case.LIVE_WITH_AD,
      hours: 12,
    }),
  ];

  const guides = [
    event('With a schedule', 'Three days of programmes beside the stream.', 'mountains', -1, {
      id: Case.EXTERNAL_GUIDE,
      hours: 72,
      epgId: 'kaldre',
    }),
  ];

  // Has to exist before the section is built, as the hero's second button and the feature row both
  // use it.
  const upNext = playlist('Up next', 'Each one leads to the next.', 'sea', features);
  const linked = 'Yesterday’s final';
  // Ties the id in the hero's first button to the four feature clips. No event is made here with
  // that id, so the link depends on this entry.
  catalogue.linkedVideos.set(Case.LINKED, features);
  section('player', {
    heroes: [
      hero({
        title: linked,
        description: 'The event is gone, so its link opens the first of its videos.',
        scene: 'stadium',
        primaryButton: watch({
          id: Case.LINKED,
          type: 'LIVE',
          title: linked,
          accessLevel: 'GRANTED',
        }),
        secondaryButton: {
          ctaText: builder.translate('Play all'),
          link: {
            type: 'ContentLink',
            event: { type: 'VOD', id: Case.EVERYTHING, playlistId: upNext.id },
          },
        },
      }),
    ],
    rows: [
      row('Tracks and extras', 'VOD_VIDEO', features),
      row('Events', 'LIVE', events),
      row('Programme guides', 'LIVE', ({ live }) => [
        ...guides,
        ...live.filter(item => item.programmingInfo),
      ]),
      row('Ads', 'VOD_VIDEO', ads),
      row('Broken streams', 'VOD_VIDEO', failures),
      row('Refused playback', 'VOD_VIDEO', refusals),
      feature(upNext, 'sea'),
    ],
  });
}
