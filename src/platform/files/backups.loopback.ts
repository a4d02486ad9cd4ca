/*
 * Creates a folder with the iOS attribute that keeps it out of backups.
 */
import { mkdir } from '@dr.pogodin/react-native-fs';

export const excludeFromBackups = (folder: string) =>
  mkdir(folder, { NSURLIsExcludedFromBackupKey: true });
