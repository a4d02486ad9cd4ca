import { createTestStore } from '@/testing/createTestStore';
import { DownloadActions } from './actions';
import { DownloadSelectors } from './selectors';
import type { StartedDownload } from './types';

const started = (id: string): StartedDownload => ({
  id,
  title: '',
  description: '',
  duration: 1,
  thumbnailUrl: '',
  progress: 0,
  downloadState: 'DOWNLOADING',
});

test('downloads are listed newest first, and progress never creates one', () => {
  const { dispatch, getState } = createTestStore();
  const getListed = () => DownloadSelectors.makeGetData()(getState()).map(({ id }) => id);
  const getItem = (id: number) => DownloadSelectors.makeGetItemById()(getState(), id);

  for (const id of ['1', '2', '3', '1']) dispatch(DownloadActions.addItem(started(id)));
  expect(getListed()).toEqual(['1', '3', '2']);

  for (const id of ['3', '4']) {
    dispatch(DownloadActions.updateItem({ id, downloadState: 'PAUSED', progress: 0.5 }));
  }
  dispatch(DownloadActions.deleteItem('2'));
  expect(getListed()).toEqual(['1', '3']);
  expect([getItem(2), getItem(3)?.progress, getItem(4)]).toEqual([null, 0.5, null]);

  dispatch(DownloadActions.fetchRequest());
  dispatch(DownloadActions.fetchSuccess([]));
  expect(getState().download).toEqual({ data: {}, ids: [], isFetching: false });
});
