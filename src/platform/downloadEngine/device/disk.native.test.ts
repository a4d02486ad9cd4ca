/*
 * Tests the device's `disk` with the downloader and the static server mocked. `startTransfer`
 * begins a download and writes the partial file that the mocked downloader does not, and each test
 * then fires the task's handlers by hand to end it. The transfers share one `mockTask`, so they
 * must run one after another.
 */
import { createDownloadTask } from '@kesha-antonov/react-native-background-downloader';
import { File } from 'expo-file-system';
import { Platform } from 'react-native';
import { appFolder } from '@/platform/files/appFolder';
import { waitUntil } from '@/testing/waitUntil';

/**
 * Jest moves `jest.mock` calls above this line and lets their factories use outer variables only
 * if the name starts with "mock".
 */
const mockTask = {
  handlers: {} as Record<string, (event?: object) => void>,
  stop: jest.fn(async () => {}),
  start: jest.fn(),
};
for (const name of ['progress', 'done', 'error']) {
  // Keeps the latest handler for each event and returns the task, so that registrations can be
  // chained.
  Reflect.set(mockTask, name, (handler: () => void) => {
    mockTask.handlers[name] = handler;
    return mockTask;
  });
}

jest.mock('@kesha-antonov/react-native-background-downloader', () => ({
  completeHandler: jest.fn(),
  createDownloadTask: jest.fn(() => mockTask),
  getExistingDownloadTasks: async () => [],
  setConfig: jest.fn(),
}));
jest.mock('@dr.pogodin/react-native-static-server', () =>
  jest.fn(() => ({ start: async () => 'http://127.0.0.1:5000' })),
);

const { disk, setTransfersWifiOnly } = jest.requireActual<typeof import('./disk')>('./disk.ts');

async function startTransfer(path: string) {
  const controller = new AbortController();
  const onProgress = jest.fn();
  // Without this, the wait below would be satisfied by an earlier transfer's start.
  mockTask.start.mockClear();
  disk.writeText('a/index.m3u8', '');
  const result = disk.download({
    url: 'https://cdn/0.ts',
    path,
    signal: controller.signal,
    onProgress,
  });
  await waitUntil(() => mockTask.start.mock.calls.length > 0);
  new File(appFolder, 'downloads', `${path}.part`).write('bytes');
  // `result` travels inside an object, because an async function that returned the promise itself
  // would not resolve until the transfer ended.
  return { result, controller, onProgress };
}

test('a transfer gets a plain path and the Wi-Fi rule, and its file appears when it is done', async () => {
  setTransfersWifiOnly(true);
  const { result, onProgress } = await startTransfer('a/0.ts');
  // The pattern demands a leading slash and no percent sign before the downloads folder, so a
  // `file:` URI or an encoded path fails.
  expect(createDownloadTask).toHaveBeenLastCalledWith(
    expect.objectContaining({
      destination: expect.stringMatching(/^\/[^%]*\/downloads\/a\/0\.ts\.part$/),
      isAllowedOverMetered: false,
    }),
  );
  // A total of -1 gives no usable fraction and must report nothing; the next event reports 1 / 4 =
  // 0.25.
  mockTask.handlers.progress?.({ bytesDownloaded: 1, bytesTotal: -1 });
  mockTask.handlers.progress?.({ bytesDownloaded: 1, bytesTotal: 4 });
  expect(onProgress.mock.calls).toEqual([[0.25]]);
  expect(disk.exists('a/0.ts')).toBe(false);
  mockTask.handlers.done?.();
  await result;
  expect(await disk.readText('a/0.ts')).toBe('bytes');
});

test('a failed or aborted transfer leaves no finished file', async () => {
  const failed = await startTransfer('a/1.ts');
  mockTask.handlers.error?.({ errorCode: 404 });
  await expect(failed.result).rejects.toThrow('404');

  const aborted = await startTransfer('a/1.ts');
  aborted.controller.abort();
  await expect(aborted.result).rejects.toThrow('stopped');
  // A single call means that the abort stopped its task and the failed transfer did not.
  expect(mockTask.stop).toHaveBeenCalledTimes(1);
  expect(disk.exists('a/1.ts')).toBe(false);
});

test('iOS plays from the loopback server, and Android from the file', async () => {
  expect(await disk.getPlayableUrl('a/index.m3u8')).toMatch(
    Platform.OS === 'ios' ? 'http://127.0.0.1:5000/a/index.m3u8' : /^file:.*a\/index\.m3u8$/,
  );
});
