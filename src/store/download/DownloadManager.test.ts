import { rmSync } from 'node:fs';
import { auth } from '@/auth';
import { alert } from '@/platform/alert/index.scripted';
import { disk } from '@/platform/downloadEngine/device/disk.scripted';
import { network } from '@/platform/network/index.scripted';
import { AccountActions } from '@/store/account/actions';
import { getActiveSession } from '@/store/session/slice';
import { setupSignedInApp } from '@/testing/setupSignedInApp';
import { waitUntil } from '@/testing/waitUntil';
import { DownloadManager } from './DownloadManager';
import { readPositions } from './positions';

const FILM = { id: 1001, title: 'The Long Light' };
let app: Awaited<ReturnType<typeof setupSignedInApp>>;

const reaches = (state: string, id = FILM.id) =>
  waitUntil(() => app.state.download.data[`VOD.${id}`]?.downloadState === state);

beforeEach(async () => {
  app = await setupSignedInApp();
  alert.shown.length = 0;
  network.change({ type: 'wifi' });
  DownloadManager.setEnabled(true);
});

afterEach(async () => {
  await DownloadManager.getAllDownloads();
  await DownloadManager.deleteAll();
  DownloadManager.setEnabled(false);
  rmSync(disk.root, { recursive: true, force: true });
});

test('finished downloads get their full record and move to the top; all can be deleted', async () => {
  await DownloadManager.download(FILM);
  expect(app.state.download.data['VOD.1001']).toMatchObject({ progress: 0, title: FILM.title });
  await DownloadManager.download({ id: 1002, title: 'Signal Fires' });
  await reaches('DOWNLOADED', 1002);
  await waitUntil(() => 'url' in Object(app.state.download.data['VOD.1002']));

  expect(app.state.download.ids).toEqual(['VOD.1002', 'VOD.1001']);
  expect(app.state.download.data['VOD.1001']).toMatchObject({
    description: expect.stringContaining('Eleven mornings'),
    thumbnailUrl: expect.stringMatching(/^file:/),
    url: expect.stringMatching(/^file:.*m3u8$/),
    subtitles: expect.arrayContaining([{ language: 'es', format: 'srt', uri: expect.any(String) }]),
  });
  await DownloadManager.deleteAll();
  expect(app.state.download.ids).toEqual([]);
});

test.each(['/stream/vod/1001', '/vod/1001'])('a failure of %s ends in an alert', async path => {
  await app.backend.override('GET', path, { status: 500 });
  await expect(DownloadManager.download(FILM)).rejects.toThrow();
  expect(alert.shown).toMatchObject([
    { title: FILM.title, message: 'This download is not available' },
  ]);
  expect(app.state.download.ids).toEqual([]);
});

async function queueUntilWifi() {
  network.change({ type: 'cellular' });
  app.dispatch(AccountActions.fetchUserPreferencesSuccess({ downloadWifiOnly: true }));
  await DownloadManager.download(FILM);
  await reaches('PAUSED');
}

test.each([
  [1, 'DOWNLOADED'],
  [2, 'ERROR'],
])('a token that is refused %i times is refreshed once: %s', async (times, state) => {
  await queueUntilWifi();
  await app.backend.override('GET', '/stream/vod/1001', { status: 401, times });
  network.change({ type: 'wifi' });
  await reaches(state);
  const requests = await app.backend.requests();
  expect(requests.filter(({ path }) => path === '/token/refresh')).toHaveLength(1);
});

test('a download resumes where its user left it, but not for the next user', async () => {
  const getPosition = () => Object(app.state.download.data['VOD.1001']).watchProgress;
  await DownloadManager.download(FILM);
  await reaches('DOWNLOADED');
  // The sample user has streamed a part of the film.
  await waitUntil(() => getPosition() === 22);
  await DownloadManager.savePosition('1001', 40);
  await DownloadManager.getAllDownloads();
  expect(getPosition()).toBe(40);
  const user = getActiveSession(app.state).user?.sub ?? '';
  await auth().logOut();
  await auth().checkInGuest();
  await app.waitForRequests();
  expect(app.state.download.ids).toEqual([]);
  await DownloadManager.getAllDownloads();
  await reaches('DOWNLOADED');
  expect(getPosition()).toBeUndefined();
  await DownloadManager.savePosition('1001', 5);
  expect(await readPositions(user)).toEqual({ 1001: 40 });
});

test('a Wi-Fi-only download stays off mobile data after a log-out, until a user allows it', async () => {
  await queueUntilWifi();
  await auth().logOut();
  await auth().checkInGuest();
  await DownloadManager.download({ id: 1002, title: 'Signal Fires' });
  await reaches('DOWNLOADED', 1002);
  await DownloadManager.getAllDownloads();
  expect(app.state.download.data['VOD.1001']?.downloadState).toBe('PAUSED');

  app.dispatch(AccountActions.fetchUserPreferencesSuccess({ downloadWifiOnly: false }));
  await reaches('DOWNLOADED');
});

test('a failed deletion keeps the item and says so', async () => {
  await DownloadManager.download(FILM);
  await reaches('DOWNLOADED');
  jest.spyOn(disk, 'removeFolder').mockImplementationOnce(() => {
    throw new Error('Busy');
  });
  await DownloadManager.delete(FILM.id);
  expect(alert.shown[0]?.message).toMatch(/could not be deleted/);
  expect(app.state.download.ids).toEqual(['VOD.1001']);
});
