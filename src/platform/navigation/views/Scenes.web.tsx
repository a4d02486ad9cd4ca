/*
 * Shows scenes as panes without a container; a scene that is not shown is also inert.
 */
import type { ReactNode } from 'react';
import { Pane } from './Pane';

export const Scenes = ({ children }: { children: ReactNode }) => children;

export const Scene = ({ isShown, children }: { isShown: boolean; children: ReactNode }) => (
  <Pane isShown={isShown} isInert={!isShown}>
    {children}
  </Pane>
);
