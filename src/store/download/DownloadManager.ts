import { ContentApi } from '@/api/content';
import { type ContentId, EContentType } from '@/api/contentModel';
import { getPlaybackInfo } from '@/api/video';
import { buildConfig } from '@/config/build';
import { alert } from '@/platform/alert';
import { downloadEngine } from '@/platform/downloadEngine';
import {
  type DownloadEngineEvents,
  type DownloadEngineRecord,
  DownloadQualities,
} from '@/platform/downloadEngine/types';
import {
  apiKey,
  DependencyManager,
  DeviceInfo,
  http,
  onTokensWritten,
  StorageKeys,
} from '@/services/dependencyManager';
import { SupportedFeatures } from '@/services/features';
import { replaceApiVersion } from '@/services/http';
import { LoggerService } from '@/services/logger';
import { summarizeError } from '@/services/summarizeError';
import { getLabel } from '@/services/translations';
import { isAndroid, isE2E } from '@/services/utilities';
import { AccountSelectors } from '@/store/account/selectors';
import { getStore } from '@/store/store';
import { type DownloadAction, DownloadActions } from './actions';
import { downloadsEnabled } from './downloadsEnabled';
import { normalizeDownloadItem, subtitleFormat } from './engineRecords';
import { readPositions, writePosition } from './positions';
import { DownloadStates, type StartedDownload } from './types';

export const DownloadListeners = {
  DOWNLOAD_UPDATE: 'downloadUpdate',
  TOKEN_EXPIRED: 'tokenExpired',
} as const;

export interface DownloadRequest extends Omit<StartedDownload, 'downloadState' | 'progress'> {
  language: string;
  quality: DownloadQualities;
  extraData?: Record<string, unknown>;
}

let subscriptions: (() => void)[] = [];
let isWifiOnly: boolean | undefined;

const dispatch = (action: DownloadAction) => getStore().dispatch(action);

/** Only iOS simulators lack downloads. */
const isSupported = () => !DeviceInfo.isEmulator || isAndroid() || isE2E();

function start() {
  setEnabled(SupportedFeatures.config.enableDownloadToGo || getStore().getState().lab.D2G);
}

function setEnabled(on: boolean) {
  if (!isSupported()) return;
  downloadsEnabled.set(on);
  for (const unsubscribe of subscriptions.splice(0)) unsubscribe();
  if (!on) return;
  setup().catch(error => logError('Cannot set up the engine', error));
  getAllDownloads();
}

async function setup() {
  downloadEngine.setup({
    baseUrl: replaceApiVersion(http().baseUrl, 'v3'),
    realmId: buildConfig.VELK_REALM,
    apiKey: apiKey(),
    app: 'velk',
  });
  setWiFiOnlyDownloads(getUserPreferences().downloadWifiOnly);
  // The listeners come first, because a download resumes as soon as the engine has a token.
  subscriptions = [
    downloadEngine.addListener(DownloadListeners.DOWNLOAD_UPDATE, onDownloadProgress),
    downloadEngine.addListener(DownloadListeners.TOKEN_EXPIRED, onTokenExpired),
    getStore().subscribe(handleStoreUpdate),
    onTokensWritten(handleTokenChange),
  ];
  await setToken();
}

const getUserPreferences = () =>
  AccountSelectors.getUserPreferencesState(getStore().getState()).data;

function getPreferences() {
  const data = getUserPreferences();
  return {
    language: data.downloadPreferredLanguage ?? 'eng',
    quality: data.downloadPreferredQuality ?? DownloadQualities.HIGH,
    wifiOnly: data.downloadWifiOnly ?? false,
  };
}

function setWiFiOnlyDownloads(flag: boolean | undefined) {
  isWifiOnly = flag;
  downloadEngine.setWiFiOnlyDownloads(flag);
}

function handleStoreUpdate() {
  const { downloadWifiOnly } = getUserPreferences();
  if (downloadWifiOnly !== isWifiOnly) setWiFiOnlyDownloads(downloadWifiOnly);
}

const readToken = async () =>
  (await DependencyManager.getInstance()?.storageService.get(StorageKeys.AUTH_TOKEN)) ?? '';

/** A stored token that differs from the expired one has already been refreshed. */
async function setToken(forceRefresh = false, expiredToken?: string) {
  if (forceRefresh && expiredToken === (await readToken())) await http().refresh();
  downloadEngine.setToken(await readToken());
}

/** Keeps the engine from using the token of a user who has signed out. */
function handleTokenChange() {
  setToken().catch(error => logError('Cannot hand over the token', error));
}

function onTokenExpired([token]: DownloadEngineEvents['tokenExpired']) {
  // The HTTP client handles a failed refresh.
  setToken(true, token).catch(() => {});
}

function onDownloadProgress({ id, state, progress }: DownloadEngineEvents['downloadUpdate']) {
  if (state === DownloadStates.DOWNLOADED) getDownloadById(id);
  dispatch(DownloadActions.updateItem({ id, downloadState: state, progress }));
}

/** Resolves once the engine has taken the download. The user has seen an alert if it rejects. */
async function download({ id, title = '' }: { id: ContentId; title?: string }) {
  if (!downloadsEnabled.get()) throw new Error('Downloads are switched off');
  const video = { id, type: EContentType.VOD };
  const streamInfo = await getPlaybackInfo(video);
  const item = await ContentApi.getById(video).catch(() => null);
  try {
    if (!streamInfo || !item) {
      logError('Res or eventInfo is empty', item);
      throw new Error('The video is not available');
    }
    const { description = '', duration = 0, thumbnailUrl = '' } = item;
    const { language, quality } = getPreferences();
    await setToken().catch(error => {
      logError('Cannot download', error);
      throw error;
    });
    // The copy starts where the stream would, whose response can have a position of its own.
    const { watchProgress } = { ...item, ...streamInfo };
    await writePosition(String(id), watchProgress ?? 0);
    const request = { description, duration, language, quality, thumbnailUrl, title };
    await addDownload({ ...request, id: String(id) });
  } catch (error) {
    alert(title, getLabel('downloadNotAvailable'));
    throw error;
  }
}

async function addDownload({ language, quality, extraData, ...video }: DownloadRequest) {
  const { id, title, description, duration, thumbnailUrl } = video;
  try {
    await downloadEngine.addDownload({
      id,
      title,
      quality,
      language,
      extraData: { ...extraData, description, duration },
      images: { thumbnail: thumbnailUrl },
      subtitleFormat,
    });
  } catch (error) {
    logError('Cannot download', error);
    throw error;
  }
  const downloadState = DownloadStates.DOWNLOADING;
  dispatch(DownloadActions.addItem({ ...video, downloadState, progress: 0 }));
}

async function toItems(records: DownloadEngineRecord[]) {
  const positions = await readPositions();
  return records.map(record => ({
    ...normalizeDownloadItem(record),
    watchProgress: positions[record.id],
  }));
}

async function list(getRecords: () => Promise<DownloadEngineRecord[]>, failureMessage: string) {
  dispatch(DownloadActions.fetchRequest());
  try {
    dispatch(DownloadActions.fetchSuccess(await toItems(await getRecords())));
  } catch (error) {
    logError(failureMessage, error);
  }
}

async function getAllDownloads() {
  if (!downloadsEnabled.get()) return;
  await list(() => downloadEngine.getAllDownloads(), 'Cannot load all downloads');
}

const getDownloads = () =>
  list(
    () => downloadEngine.getDownloads(DownloadStates.DOWNLOADED),
    'Cannot load filtered downloads',
  );

async function getDownloadById(id: ContentId) {
  try {
    const items = await toItems([await downloadEngine.getDownload(String(id))]);
    for (const item of items) dispatch(DownloadActions.addItem(item));
  } catch (error) {
    logError('Cannot load downloaded item by id', error);
  }
}

async function deleteDownload(id: ContentId) {
  try {
    await downloadEngine.removeDownload(String(id));
    dispatch(DownloadActions.deleteItem(String(id)));
  } catch (error) {
    const { code } = summarizeError(error);
    if (code === 'deleteOfflineError') {
      return alert('', getLabel('downloadDeleteOfflineError'));
    }
    if (code === 'deleteError') alert('', getLabel('downloadDeleteError'));
    logError('Cannot delete item', error);
  }
}

/** Never rejects. */
async function deleteAll() {
  const items = Object.values(getStore().getState().download.data);
  await Promise.all(items.map(({ id }) => deleteDownload(id)));
}

/** Logs a summary only, because an item holds a player URL that works without a login. */
function logError(message: string, error: unknown) {
  LoggerService.logError({
    message: `DownloadManager: ${message}`,
    stackTrace: JSON.stringify({ error: summarizeError(error) }),
  });
}

/** The bridge between the download engine and the store. */
export const DownloadManager = {
  get enabled() {
    return downloadsEnabled.get();
  },
  start,
  setEnabled,
  isSupported,
  download,
  addDownload,
  getAllDownloads,
  getDownloads,
  getDownloadById,
  savePosition: writePosition,
  delete: deleteDownload,
  deleteAll,
  getPreferences,
  setToken,
};
