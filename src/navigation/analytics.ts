import { hook } from '../services/hook';

type Parameters = Record<string, unknown>;

/** Sends one event. */
export const track = hook((_event: string, _parameters?: Parameters) => {});
/** Sends the event of a pressed card, which is named after the screen that the card is on. */
export const trackClick = hook((_card: Parameters) => {});
