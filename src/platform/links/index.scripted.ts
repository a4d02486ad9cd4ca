import { createSignal } from '@/utils/signal';
import { guarded } from './guarded';
import type { LinksPort } from './types';

interface ScriptedLinks extends LinksPort {
  /** The addresses that left the app. */
  opened: string[];
  initial: string | null;
  arrive(url: string): void;
}

const arrivals = createSignal<string>();

export const links: ScriptedLinks = {
  opened: [],
  initial: null,
  ...guarded({
    canOpen: async () => true,
    open: async url => void links.opened.push(url),
  }),
  initialUrl: async () => links.initial,
  onUrl: arrivals.listen,
  arrive: arrivals.send,
};
