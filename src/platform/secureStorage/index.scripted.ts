import { scriptedStorage } from '../storage/scripted';

export const secureStorage = scriptedStorage();
