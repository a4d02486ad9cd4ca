import type { StoragePort } from '@/platform/storage/types';

/** Like the storage, encrypted with a key of the device. Values may be long. */
export type SecureStoragePort = StoragePort;
