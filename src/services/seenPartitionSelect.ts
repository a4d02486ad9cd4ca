import { DependencyManager } from './dependencyManager';
import { StorageKeys } from './dependencyManager/storage';
import { SupportedFeatures } from './features';

/** Remembers that the partition picker was shown, so that it is not shown again. */
export function setSeenPartitionSelect() {
  if (!SupportedFeatures.config.enablePartitions) return;
  DependencyManager.getInstance()?.storageService.set(StorageKeys.SEEN_PARTITION_SELECT, 'true');
}
