import { backendReconnected } from '@/services/backendReconnected';
import { initialState } from '@/store/slices';
import { getTexts } from '@/testing/getTexts';
import { renderInApp } from '@/testing/renderInApp';
import { NoResults, type NoResultsProps } from './NoResults';

const download = {
  id: '1',
  title: 'Finals',
  description: '',
  duration: 60,
  thumbnailUrl: '',
  progress: 0.5,
  downloadState: 'DOWNLOADING',
} as const;

const own: NoResultsProps = {
  title: 'noResults',
  description: 'welcomeDescription',
  action: () => {},
};

test.each([
  ['online', { isOffline: false, downloads: 1 }, {}, ['NO RESULTS WERE FOUND', 'RETRY']],
  [
    'without its label',
    { isOffline: false, downloads: 0 },
    { title: 'welcome' },
    ['NO CONTENT AVAILABLE', 'RETRY'],
  ],
  [
    'after a failed request',
    { isOffline: false, downloads: 0 },
    { hasFailed: true },
    ['CONNECTION ERROR', 'Sorry, something went wrong.', 'RETRY'],
  ],
  [
    'offline',
    { isOffline: true, downloads: 0 },
    {},
    ['YOU ARE OFFLINE', 'Please check your internet connection', 'RETRY'],
  ],
  [
    'offline with downloads',
    { isOffline: true, downloads: 1 },
    {},
    [
      'YOU ARE OFFLINE',
      'Please check your internet connection or access your downloaded content',
      'GO TO DOWNLOADS',
    ],
  ],
  [
    'on the downloads screen',
    { isOffline: true, downloads: 1 },
    { showOffline: false, showDownloads: false },
    ['NO RESULTS WERE FOUND', 'RETRY'],
  ],
] as const)('the empty state %s', async (_, { isOffline, downloads }, differences, shown) => {
  const waiting = { ...download, id: '2', downloadState: 'PAUSED' } as const;
  const state = {
    data: { ...initialState.data, connectionState: { isOffline, network: {} } },
    download: {
      data: { 'VOD.1': download, 'VOD.2': waiting },
      ids: downloads ? ['VOD.1', 'VOD.2'] : ['VOD.2'],
      isFetching: false,
    },
  };
  await renderInApp(<NoResults {...own} {...differences} />, { state });
  expect(getTexts()).toEqual(shown);
});

test('the action runs again when the backend reconnects', async () => {
  const action = jest.fn();
  await renderInApp(<NoResults action={action} />);
  backendReconnected.send();
  expect(action).toHaveBeenCalledTimes(1);
});
