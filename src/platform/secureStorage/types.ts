import type { StoragePort } from '@/platform/storage/types';

/** Storage encrypted with a device key. Values can be of any length. */
export type SecureStoragePort = StoragePort;
