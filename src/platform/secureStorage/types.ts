import type { StoragePort } from '../storage/types';

/** Like the storage, encrypted with a key of the device. Values may be long. */
export type SecureStoragePort = StoragePort;
