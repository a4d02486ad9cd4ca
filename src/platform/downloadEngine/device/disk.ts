import {
  completeHandler,
  createDownloadTask,
  getExistingDownloadTasks,
  setConfig,
} from '@kesha-antonov/react-native-background-downloader';
import { Directory, File } from 'expo-file-system';
import { startupConfig } from '@/config/device';
import { appFolder, toPath } from '@/platform/files/appFolder';
import { vendorModule } from '@/platform/vendorModule';
import { shareAttempt } from '@/utils/shareAttempt';
import { throwIfAborted } from '../abort';
import type { Disk, Transfer } from './types';

const isIos = startupConfig.os === 'ios';
const root = new Directory(appFolder, 'downloads');
/** Between the last transfer that finished and the go-ahead to suspend the app again. */
const SUSPEND_DELAY = 2000;
const server = vendorModule(() => import('./server.loopback'));

let staleTasksStopped: Promise<unknown> | undefined;
let isWifiOnly = false;
let taskCount = 0;
let suspendTimer: ReturnType<typeof setTimeout> | undefined;

/** The system enforces this too, because transfers continue while the app is suspended. */
export function setTransfersWifiOnly(flag: boolean) {
  if (flag === isWifiOnly) return;
  isWifiOnly = flag;
  setConfig({ allowsCellularAccess: !flag });
}

/** Resolves to the server's origin. */
const startServer = shareAttempt(async () => {
  const { serveFolder } = await server.load();
  if (!serveFolder) throw new Error('This build has no loopback server');
  return serveFolder(toPath(root));
});

/** The transfers of an earlier process have expired URLs and no listeners. */
const stopStaleTasks = async () =>
  Promise.allSettled((await getExistingDownloadTasks()).map(task => task.stop()));

/** iOS wakes the app when its transfers have finished, which must have time to start the next. */
function letSystemSuspend(taskId: string) {
  clearTimeout(suspendTimer);
  suspendTimer = setTimeout(completeHandler, SUSPEND_DELAY, taskId);
}

function transfer({ url, signal, onProgress }: Transfer, destination: File) {
  const task = createDownloadTask({
    id: `${Date.now()}-${taskCount++}`,
    url,
    destination: toPath(destination),
    isAllowedOverMetered: !isWifiOnly,
  });
  let stop = () => {};
  return new Promise<void>((resolve, reject) => {
    stop = () => task.stop().then(() => reject(new Error('The transfer was stopped')), reject);
    signal.addEventListener('abort', stop);
    task
      .progress(({ bytesDownloaded, bytesTotal }) => {
        if (bytesTotal > 0) onProgress(bytesDownloaded / bytesTotal);
      })
      .done(() => resolve())
      .error(({ errorCode }) => reject(new Error(`The transfer failed with code ${errorCode}`)))
      .start();
  }).finally(() => {
    signal.removeEventListener('abort', stop);
    letSystemSuspend(task.id);
  });
}

export const disk: Disk = {
  // iOS suspends the app in the background and only finishes the transfers that it already has.
  // Android runs four at a time. Its service ends when none is waiting, and then cannot start again
  // in the background.
  maxTransfers: isIos ? 64 : 16,
  exists: path => new File(root, path).exists,
  async readText(path) {
    const file = new File(root, path);
    return file.exists ? file.text() : undefined;
  },
  writeText(path, text) {
    const file = new File(root, path);
    file.parentDirectory.create({ intermediates: true, idempotent: true });
    file.write(text);
  },
  async download(request) {
    staleTasksStopped ??= stopStaleTasks().catch(() => {});
    await staleTasksStopped;
    throwIfAborted(request.signal);
    const part = new File(root, `${request.path}.part`);
    if (part.exists) part.delete();
    await transfer(request, part);
    part.moveSync(new File(root, request.path), { overwrite: true });
  },
  removeFolder(path) {
    const folder = new Directory(root, path);
    if (folder.exists) folder.delete();
  },
  async getPlayableUrl(path) {
    if (!isIos) return new File(root, path).uri;
    // The iOS player accepts HLS over HTTP only.
    return `${await startServer()}/${path}`;
  },
};
