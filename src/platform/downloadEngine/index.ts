import { createEngine } from './createEngine';
import { createHlsStore } from './device/createHlsStore';
import { disk, setTransfersWifiOnly } from './device/disk';
import type { DownloadEngine } from './types';

const engine = createEngine(createHlsStore(disk));

export const downloadEngine: DownloadEngine = {
  ...engine,
  setWiFiOnlyDownloads(flag) {
    engine.setWiFiOnlyDownloads(flag);
    setTransfersWifiOnly(flag ?? false);
  },
};
