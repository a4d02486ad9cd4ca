/*
 * Makes event tracking a hook whose own function does nothing.
 */
import { hook } from '../services/hook';

type Parameters = Record<string, unknown>;

/** Sends one event. */
export const track = hook((_event: string, _parameters?: Parameters) => {});
