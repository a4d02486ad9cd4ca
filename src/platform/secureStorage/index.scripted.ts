import { scriptedStorage } from '@/platform/storage/scripted';

export const secureStorage = scriptedStorage();
