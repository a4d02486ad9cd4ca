import type { StoragePort } from '@/platform/storage/types';

/** Like the plain storage, but for secrets. */
export type SecureStoragePort = StoragePort;
