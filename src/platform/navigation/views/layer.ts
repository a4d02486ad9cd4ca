import type { ReactNode } from 'react';
import type { Options } from '../types';

/** One of several over each other: the pages of a stack, or a root and its modals. */
export interface Layer {
  key: string;
  kind: 'root' | 'page' | 'modal';
  options: Options;
  content: ReactNode;
}

export const isTransparent = ({ kind, options }: Layer) =>
  kind === 'modal' && options.modal?.presentation === 'overCurrentContext';
