/*
 * Adds `press` to the port, so that a script can trigger the registered handlers itself.
 */
import { onBack, pressBack } from './handlers';
import type { BackPort } from './types';

export const back = { onBack, press: pressBack } satisfies BackPort & Record<string, unknown>;
