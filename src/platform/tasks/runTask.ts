/*
 * Calls the task directly; the web variant wraps it in flushSync.
 */
import type { Task } from './types';

export const runTask = (task: Task) => task();
