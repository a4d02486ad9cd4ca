import type { ReactNode } from 'react';
import type { Options } from '../types';

export interface Layer {
  key: string;
  kind: 'root' | 'page' | 'modal';
  options: Options;
  content: ReactNode;
}

/** Layers over each other, the last one on top: the pages of a stack, or a root and its modals. */
export interface LayersProps {
  layers: readonly Layer[];
  /** The system's own gesture has taken the layer away. */
  onSwipedAway: (key: string) => void;
}

export const isTransparent = ({ kind, options }: Layer) =>
  kind === 'modal' && options.modal?.presentation === 'overCurrentContext';
