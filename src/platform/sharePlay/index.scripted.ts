/*
 * Joins both ends with one signal: what a test passes to startSession reaches the onNewSession
 * listeners.
 */
import { createSignal } from '@/utils/signal';
import type { SharePlayPort } from './types';

const sessions = createSignal<unknown>();

export const sharePlay = {
  isAvailable: true,
  onNewSession: sessions.listen,
  startSession: sessions.send,
} satisfies SharePlayPort & Record<string, unknown>;
