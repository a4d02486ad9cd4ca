/*
 * Gives all importers the same in-memory storage, which starts out empty.
 */
import { scriptedStorage } from './scripted';

export const storage = scriptedStorage();
