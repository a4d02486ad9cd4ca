import isEqual from 'fast-deep-equal';
import type { RealmDocument } from '@/config/realm';
import { EventManager } from '@/platform/events';
import { ApiDependencyManager } from '@/services/dependencyManager';
import { LoggerService } from '@/services/logger';
import { summarizeError } from '@/services/summarizeError';
import { processAssets } from './assets';
import { buildFonts, buildImages, type Images } from './buildTheme';
import { openLedger, type ThemeSetupLedger } from './ledger';
import { ThemeSetupEvent } from './ThemeSetupEvent';
import { type SetStepInfo, ThemeSetupStep } from './ThemeSetupStep';
import { updateSupportFiles } from './updateSupportFiles';

interface SetupRequest {
  images: Images;
  partitionKey?: string;
  isRealmCurrent?: boolean;
}

let pendingRequest: SetupRequest | undefined;
let currentRun: Promise<void> | undefined;
/** The realm whose theme is in use. */
let appliedRealm: RealmDocument | undefined;
let stepInfo = {};
let errorCount = 0;

const setStepInfo: SetStepInfo = (name, data) => {
  stepInfo = { name, info: JSON.stringify(data) };
};

/** Downloads the realm's images and fonts, and applies them. */
export const ThemeSetupManager = {
  /**
   * Never rejects: `ThemeSetupEvent`s report the outcome. A call during a run repeats the work once
   * before that run ends, because the realm may have changed. The realm is fetched first, unless the
   * caller has just done so; without a change, there is then nothing to do.
   */
  async setup(images: Images, partitionKey?: string, isRealmCurrent = false) {
    const { dataRaw } = ApiDependencyManager.instance.realmService;
    if (isRealmCurrent && !currentRun && isEqual(dataRaw, appliedRealm)) return;
    pendingRequest = { images, partitionKey, isRealmCurrent };
    currentRun ??= run();
    await currentRun;
  },

  /** Applies the files of earlier runs, without any request. */
  async restore(images: Images) {
    await applyTheme(images, await openLedger());
  },

  /** Counts the failures since the last `clearErrorState()`. */
  get errorState() {
    return { error: errorCount > 0, errorCount };
  },

  clearErrorState() {
    errorCount = 0;
  },
};

async function run() {
  setStepInfo(ThemeSetupStep.START);
  EventManager.emit(ThemeSetupEvent.BEGIN);
  while (pendingRequest) {
    const request = pendingRequest;
    pendingRequest = undefined;
    try {
      await downloadAndApplyTheme(request);
    } catch (error) {
      if (!pendingRequest) return fail(error);
    }
  }
  currentRun = undefined;
  EventManager.emit(ThemeSetupEvent.SUCCESS);
}

function fail(error: unknown) {
  currentRun = undefined;
  errorCount++;
  LoggerService.logError({
    message: 'Failed setting up theme at runtime',
    stackTrace: JSON.stringify({ error: summarizeError(error), step: stepInfo }),
  });
  EventManager.emit(ThemeSetupEvent.FAILURE, ThemeSetupManager.errorState);
}

async function downloadAndApplyTheme({ images, partitionKey, isRealmCurrent }: SetupRequest) {
  const { realmService } = ApiDependencyManager.instance;
  appliedRealm = undefined;
  setStepInfo(ThemeSetupStep.FETCH_REALM_SERVICE);
  if (!isRealmCurrent) await realmService.fetch();
  const realm = realmService.dataRaw;
  setStepInfo(ThemeSetupStep.PROCESS_SETTINGS, realm.settings);
  setStepInfo(ThemeSetupStep.PROCESS_LANGUAGES, realm.realmLanguages);
  const assets = processAssets(realm);
  setStepInfo(ThemeSetupStep.READ_ASSETS);
  const ledger = await openLedger(partitionKey);
  await updateSupportFiles(assets, ledger, setStepInfo);
  await applyTheme(images, ledger);
  appliedRealm = realm;
}

async function applyTheme(images: Images, ledger: ThemeSetupLedger) {
  setStepInfo(ThemeSetupStep.BUILD_IMAGES, ledger.assets);
  await buildImages(images, ledger);
  setStepInfo(ThemeSetupStep.BUILD_FONTS, ledger.assets);
  await buildFonts(ledger);
}
