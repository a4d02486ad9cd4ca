import { existsSync, readdirSync, readFileSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { getApiUrl } from '@/api/endPoints';
import { buildConfig } from '@/config/build';
import { files } from '@/platform/files/index.scripted';
import { network } from '@/platform/network/index.scripted';
import { AsyncStorageProvider, apiKey, StorageKeys } from '@/services/dependencyManager';
import { backend } from '@/testing/backend';
import { setupSignedInApp } from '@/testing/setupSignedInApp';
import { waitUntil } from '@/testing/waitUntil';
import { createEngine } from './createEngine';
import { createHlsStore } from './device/createHlsStore';
import { disk } from './device/disk.scripted';
import type { Disk, Transfer } from './device/types';
import type { DownloadEngine, NewDownload } from './types';

const ID = '1001';
const FOLDER = join(disk.root, `download-${ID}`);
const FILM = 'backend/media/files/long-light';
const engines: DownloadEngine[] = [];

const getUrl = (path: string) => new URL(path, getApiUrl('v3', '')).href;
const readCopy = (name: string) => readFileSync(join(FOLDER, name));
const isCopyOf = (name: string, source: string) =>
  readCopy(name).equals(readFileSync(join(FILM, source)));
const hang = ({ signal }: Transfer) =>
  new Promise<void>((_, reject) => signal.addEventListener('abort', reject));

/** An engine as a new process would create it, on the files that are there. */
async function launch(overrides: Partial<Disk> = {}) {
  const delays = { retries: [0, 0], unreachable: 20 };
  const engine = createEngine(createHlsStore({ ...disk, ...overrides }), delays);
  engines.push(engine);
  const states: string[] = [];
  const baseUrl = getApiUrl('v3', '');
  engine.setup({ baseUrl, realmId: buildConfig.VELK_REALM, apiKey: apiKey(), app: 'velk' });
  engine.addListener('downloadUpdate', ({ state }) => states.push(state));
  engine.setToken((await new AsyncStorageProvider().get(StorageKeys.AUTH_TOKEN)) ?? '');
  await engine.getAllDownloads();
  return {
    ...engine,
    reaches: (state: string) => waitUntil(() => states.at(-1) === state),
    add: (download: Partial<NewDownload> = {}) =>
      engine.addDownload({
        id: ID,
        title: 'The Long Light',
        quality: 'HIGH',
        language: 'eng',
        extraData: {},
        images: { thumbnail: getUrl('/media/films/long-light/chapters.vtt') },
        subtitleFormat: 'srt',
        ...download,
      }),
  };
}

async function downloadPlaylist(
  id: string,
  lines: string,
  download: Disk['download'] = async ({ path }) => disk.writeText(path, ''),
) {
  const url = getUrl('/playlist.m3u8');
  const body = `#EXTM3U\n#EXT-X-TARGETDURATION:4\n${lines}\n#EXT-X-ENDLIST\n`;
  const playerUrlCallback = getUrl('/player');
  await backend.override('GET', `/stream/vod/${encodeURIComponent(id)}`, {
    body: { playerUrlCallback },
  });
  const subtitles = [{ language: '../x', format: 'vtt', url }];
  await backend.override('GET', '/player', { body: { hls: [{ url, subtitles }] } });
  await backend.override('GET', '/playlist.m3u8', { body });
  const engine = await launch({ maxTransfers: 1, download });
  await engine.add({ id, images: {} });
  return engine;
}

beforeEach(async () => {
  await setupSignedInApp();
  network.change({ isConnected: true, type: 'wifi' });
});

afterEach(() => {
  for (const engine of engines.splice(0)) engine.setToken('');
  files.entries.clear();
  rmSync(disk.root, { recursive: true, force: true });
});

test.each([
  ['HIGH', 'eng', '360p.m4s', 'audio-en.m4s'],
  ['LOW', 'spa', '180p.m4s', 'audio-es.m4s'],
  ['MEDIUM', 'jpn', '180p.m4s', 'audio-en.m4s'],
] as const)('stores a self-contained %s copy for %s', async (quality, language, video, audio) => {
  const engine = await launch();
  await engine.add({ quality, language });
  await engine.reaches('DOWNLOADED');

  expect([isCopyOf('main-0.m4s', video), isCopyOf('audio-0.m4s', audio)]).toEqual([true, true]);
  const names = readdirSync(FOLDER);
  const playlists = names
    .filter(name => name.endsWith('.m3u8'))
    .map(readCopy)
    .join('\n');
  const references = [...playlists.matchAll(/URI="(.*?)"|^([^#\n].*)$/gm)].map(m => m[1] ?? m[2]);
  expect(new Set([...references, 'index.m3u8'])).toEqual(new Set(names));
  const ranges = (playlist: Buffer) => String(playlist).match(/\d+@\d+/g);
  expect(ranges(readCopy('main.m3u8'))).toEqual(
    ranges(readFileSync(join(FILM, video.replace('m4s', 'm3u8')))),
  );

  const record = await (await launch()).getDownload(ID);
  expect(record).toMatchObject({ url: `file://${FOLDER}/index.m3u8`, progress: 1 });
  expect(record.images.thumbnail).toMatch(/^file:/);
  expect(Object.keys(record.subtitles)).toEqual(['en', 'es', 'ar']);

  await engine.removeDownload(ID);
  expect(readdirSync(disk.root)).toEqual([]);
  expect([...files.entries]).toEqual([['downloads.json', '[]']]);
});

test('a killed download continues with the files that it lacks', async () => {
  const killed = await launch({
    download: transfer => (transfer.path.includes('audio') ? hang : disk.download)(transfer),
  });
  await killed.add();
  await waitUntil(() => existsSync(join(FOLDER, 'main-0.m4s')));
  expect(await killed.getDownload(ID)).not.toHaveProperty('url');

  const download = jest.fn(disk.download);
  await (await launch({ download })).reaches('DOWNLOADED');
  expect(download.mock.calls.map(([{ path }]) => path)).not.toContain(`download-${ID}/main-0.m4s`);
  expect(isCopyOf('audio-0.m4s', 'audio-en.m4s')).toBe(true);
});

test.each([{ isConnected: false }, { type: 'cellular' }])(
  'a Wi-Fi-only download pauses on %j and then finishes',
  async change => {
    const download = jest.fn(hang);
    const engine = await launch({ download });
    engine.setWiFiOnlyDownloads(true);
    await engine.add();
    await waitUntil(() => download.mock.calls.length > 0);
    network.change(change);
    await engine.reaches('PAUSED');
    expect(download.mock.calls.every(([{ signal }]) => signal.aborted)).toBe(true);

    download.mockImplementation(disk.download);
    network.change({ isConnected: true, type: 'wifi' });
    await engine.reaches('DOWNLOADED');
  },
);

test('running transfers start again when the Wi-Fi rule changes', async () => {
  const download = jest.fn(hang);
  const engine = await launch({ download });
  await engine.add();
  await waitUntil(() => download.mock.calls.length > 0);
  download.mockImplementation(disk.download);
  engine.setWiFiOnlyDownloads(true);
  await engine.reaches('DOWNLOADED');
});

test('a download that advances survives any number of failures', async () => {
  let calls = 0;
  const segments = Array.from({ length: 6 }, (_, index) => `#EXTINF:4,\n${index}.ts`);
  const engine = await downloadPlaylist(ID, segments.join('\n'), async ({ path }) => {
    if (calls++ % 2 === 1) throw new Error('The connection was lost');
    disk.writeText(path, '');
  });
  await engine.reaches('DOWNLOADED');
});

test('a download is still Wi-Fi-only after a restart without that preference', async () => {
  network.change({ type: 'cellular' });
  const killed = await launch();
  killed.setWiFiOnlyDownloads(true);
  await killed.add();
  expect(await (await launch()).getAllDownloads()).toMatchObject([{ downloadState: 'PAUSED' }]);
});

test('a captive portal pauses a download instead of failing it', async () => {
  const portal = { body: '<html>', headers: { 'content-type': 'text/html' }, times: 5 };
  await backend.override('GET', `/stream/vod/${ID}`, portal);
  const engine = await launch();
  await engine.add();
  await engine.reaches('PAUSED');
  await engine.reaches('DOWNLOADED');
});

test('a file that keeps failing frees the others, and the download can start again', async () => {
  let isDiskFull = true;
  const engine = await launch({
    async download(transfer) {
      if (isDiskFull && transfer.path.includes('subtitles2')) throw new Error('No space left');
      await disk.download(transfer);
    },
  });
  await engine.add();
  await engine.reaches('ERROR');
  expect(readdirSync(disk.root)).toEqual([]);
  expect([...files.entries.keys()]).toEqual(['downloads.json']);

  isDiskFull = false;
  await engine.add();
  await engine.reaches('DOWNLOADED');
});

test('cancelling a running download frees its files and starts the next', async () => {
  const engine = await launch({
    download: transfer => (transfer.path.includes(ID) ? hang : disk.download)(transfer),
  });
  await engine.add();
  await engine.add({ id: '1002' });
  await waitUntil(() => existsSync(FOLDER));
  await engine.removeDownload(ID);
  await engine.reaches('DOWNLOADED');
  expect(readdirSync(disk.root)).toEqual(['download-1002']);
});

test('a deletion that the app was killed during is finished at the next launch', async () => {
  const killed = await launch();
  await killed.add();
  await killed.reaches('DOWNLOADED');
  const remove = jest.spyOn(files, 'remove').mockReturnValue(new Promise(() => {}));
  killed.removeDownload(ID);
  await waitUntil(() => remove.mock.calls.length > 0);
  remove.mockRestore();

  expect(await (await launch()).getAllDownloads()).toEqual([]);
  expect(readdirSync(disk.root)).toEqual([]);
  expect([...files.entries]).toEqual([['downloads.json', '[]']]);
});

describe('a hostile source', () => {
  test('cannot choose a path', async () => {
    const engine = await downloadPlaylist('../a', '#EXTINF:4,\n../../%2e%2e%2fevil.ts');
    await engine.reaches('DOWNLOADED');
    const key = 'download-_2e__2e__2f_a';
    expect(readdirSync(join(disk.root, key))).toEqual(['index.m3u8', 'main-0.ts']);
    expect([...files.entries.keys()]).toEqual(['downloads.json', `${key}._2e__2e__2f_x.txt`]);
  });

  test.each([
    ['a local file', '#EXTINF:4,\nfile:///etc/hosts'],
    ['encryption', '#EXT-X-KEY:METHOD=AES-128,URI="key"\n#EXTINF:4,\n0.ts'],
  ])('fails with %s', async (_, lines) => {
    await (await downloadPlaylist(ID, lines)).reaches('ERROR');
  });
});
