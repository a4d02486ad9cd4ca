/*
 * Reads the downloads switch from its store and rerenders the caller when it changes.
 */
import { useSyncExternalStore } from 'react';
import { downloadsEnabled } from '@/store/download/downloadsEnabled';

export const useDownloadsEnabled = () =>
  useSyncExternalStore(downloadsEnabled.subscribe, downloadsEnabled.get);
