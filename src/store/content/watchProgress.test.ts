/*
 * Checks that one progress action reaches every slice that holds its own copy of a video. The same
 * film is put into the content, season and athlete slices, and all three are read right after the
 * dispatch, with no request in between.
 */
import { AthleteActions } from '@/store/athlete/actions';
import { AthleteSelectors } from '@/store/athlete/selectors';
import { pagingInitialState as paging } from '@/store/paging';
import { SeasonActions, SeasonSelectors } from '@/store/season/slice';
import { createTestStore } from '@/testing/createTestStore';
import { ContentActions } from './actions';
import { ContentSelectors } from './selectors';

test('every list shows at once how much of a video was watched', () => {
  const { dispatch, getState } = createTestStore();
  const film = { id: 1, type: 'VOD', duration: 600 } as const;
  const videos = [film, { ...film, id: 2 }];
  dispatch(ContentActions.fetchContentByIdSuccess(film));
  dispatch(SeasonActions.fetchSuccess({ id: 4, seasonNumber: 1, episodes: videos, paging }));
  dispatch(AthleteActions.fetchVideosSuccess({ contentItems: videos, paging }));

  // The id is a string here but a number in the film; both give the key 'VOD.1'. Half of 600 is
  // 300, and video 2 must stay without progress.
  dispatch(ContentActions.updateWatchProgress({ id: '1', type: 'VOD', fraction: 0.5 }));

  const lists = [
    [ContentSelectors.getContent(getState(), 'VOD.1')],
    SeasonSelectors.getSeasonById(getState(), 4)?.episodes,
    AthleteSelectors.getSelectedAthleteState(getState()).videos?.contentItems,
  ];
  expect(lists.map(items => items?.map(item => item?.watchProgress))).toEqual([
    [300],
    [300, undefined],
    [300, undefined],
  ]);
});
