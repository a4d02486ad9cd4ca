import { useSyncExternalStore } from 'react';
import { downloadsEnabled } from '@/store/download/availability';

export const useDownloadsEnabled = () =>
  useSyncExternalStore(downloadsEnabled.subscribe, downloadsEnabled.get);
