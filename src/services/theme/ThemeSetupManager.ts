import { eventManager } from '@/platform/events';
import { ApiDependencyManager } from '@/services/dependencyManager';
import { LoggerService } from '@/services/logger';
import { summarizeError } from '@/services/summarizeError';
import { processAssets } from './assets';
import { buildFonts, buildImages, type Images } from './buildTheme';
import { type Ledger, openLedger } from './ledger';
import { ThemeSetupEvent } from './ThemeSetupEvent';
import { type ReportStep, ThemeSetupStep } from './ThemeSetupStep';
import { updateSupportFiles } from './updateSupportFiles';

interface Request {
  images: Images;
  partitionKey?: string;
}

let wanted: Request | undefined;
let running: Promise<void> | undefined;
let stepInfo = {};
let errorCount = 0;

const report: ReportStep = (name, data) => {
  stepInfo = { name, info: JSON.stringify(data) };
};

/** Fetches the pictures and fonts of the realm, and dresses the app in them. */
export const ThemeSetupManager = {
  /**
   * Never rejects: events tell how it goes. Asked for again while it is under way, it is done once
   * more before it ends, for the realm may have changed.
   */
  setup(images: Images, partitionKey?: string) {
    wanted = { images, partitionKey };
    running ??= run();
    return running;
  },

  /** Dresses the app in what was fetched before, and answers whether anything was. */
  async restore(images: Images) {
    const ledger = await openLedger();
    await wear(images, ledger);
    return Object.keys(ledger.assets).length > 0;
  },

  /** The failures since the state was cleared. */
  get errorState() {
    return { error: errorCount > 0, errorCount };
  },

  clearErrorState() {
    errorCount = 0;
  },
};

async function run() {
  report(ThemeSetupStep.START);
  eventManager.emit(ThemeSetupEvent.BEGIN);
  while (wanted) {
    const request = wanted;
    wanted = undefined;
    try {
      await dress(request);
    } catch (error) {
      if (!wanted) return fail(error);
    }
  }
  running = undefined;
  eventManager.emit(ThemeSetupEvent.SUCCESS);
}

function fail(error: unknown) {
  running = undefined;
  errorCount++;
  LoggerService.logError({
    message: 'Failed setting up theme at runtime',
    stackTrace: JSON.stringify({ error: summarizeError(error), step: stepInfo }),
  });
  eventManager.emit(ThemeSetupEvent.FAILURE, ThemeSetupManager.errorState);
}

async function dress({ images, partitionKey }: Request) {
  const { realmService } = ApiDependencyManager.instance;
  report(ThemeSetupStep.FETCH_REALM_SERVICE);
  await realmService.fetch();
  report(ThemeSetupStep.PROCESS_SETTINGS, realmService.dataRaw.settings);
  const assets = processAssets(realmService.dataRaw);
  report(ThemeSetupStep.READ_ASSETS);
  const ledger = await openLedger(partitionKey);
  await updateSupportFiles(assets, ledger, report);
  await wear(images, ledger);
}

async function wear(images: Images, ledger: Ledger) {
  report(ThemeSetupStep.BUILD_IMAGES, ledger.assets);
  await buildImages(images, ledger);
  report(ThemeSetupStep.BUILD_FONTS, ledger.assets);
  await buildFonts(ledger);
}
