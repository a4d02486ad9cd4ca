import { Directory, Paths } from 'expo-file-system';
import { startupConfig } from '@/config/device';

// On iOS, the Documents folder is reserved for files that the user creates.
export const appFolder =
  startupConfig.os === 'ios'
    ? new Directory(Paths.document.parentDirectory, 'Library', 'Application Support', 'velk')
    : new Directory(Paths.document, 'velk');
