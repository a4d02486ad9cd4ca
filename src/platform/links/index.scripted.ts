/*
 * Keeps links in memory instead of on a device: `open` records each URL that passes
 * `blockUnsafeUrls`, and `arrive` sends one to the `onUrl` listeners.
 */
import { createSignal } from '@/utils/signal';
import { blockUnsafeUrls } from './blockUnsafeUrls';
import type { LinksPort } from './types';

interface ScriptedLinks extends LinksPort {
  /** The URLs that the app has opened. */
  opened: string[];
  initial: string | null;
  arrive(url: string): void;
}

const arrivals = createSignal<string>();

export const links: ScriptedLinks = {
  opened: [],
  initial: null,
  open: blockUnsafeUrls(async url => links.opened.push(url)),
  // Reads the field at each call, so `initial` can still be set after the import.
  initialUrl: async () => links.initial,
  onUrl: arrivals.listen,
  checkRelaunchUrl: async () => {},
  arrive: arrivals.send,
};
