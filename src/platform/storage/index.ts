/*
 * Wraps the device storage so that failed writes stay readable from memory.
 */
import { deviceStorage } from './device';
import { withMemoryFallback } from './withMemoryFallback';

export const storage = withMemoryFallback(deviceStorage);
