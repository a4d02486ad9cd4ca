import type { ReactNode } from 'react';
import type { Options } from '../types';

/** An entry of a visual stack: a screen in a stack, or the root or a modal in the window. */
export interface Layer {
  key: string;
  kind: 'root' | 'screen' | 'modal';
  options: Options;
  isReplacement?: boolean;
  content: ReactNode;
}

export const isTransparent = ({ kind, options }: Layer) =>
  kind === 'modal' && options.modal?.presentation === 'overCurrentContext';
