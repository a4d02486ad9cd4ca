import { Directory, type File, Paths } from 'expo-file-system';
import { startupConfig } from '@/config/device';

// On iOS, the Documents folder is reserved for files that the user creates.
export const appFolder =
  startupConfig.os === 'ios'
    ? new Directory(Paths.document.parentDirectory, 'Library', 'Application Support', 'velk')
    : new Directory(Paths.document, 'velk');

/** Most native libraries take paths, not URIs. */
export const toPath = ({ uri }: File | Directory) =>
  decodeURIComponent(uri.replace(/^file:\/\//, ''));
