import type { ComponentType } from 'react';
import { Buttons } from './Buttons';
import { Drawings } from './Drawings';
import { SplashInProgress, SplashOverlay, SplashWithFooter } from './Splashes';

/** One line a page: `?page=buttons`. */
export const pages: Record<string, ComponentType> = {
  buttons: Buttons,
  drawings: Drawings,
  splash: SplashOverlay,
  splashFooter: SplashWithFooter,
  splashInProgress: SplashInProgress,
};
