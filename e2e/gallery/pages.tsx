import type { ComponentType } from 'react';
import { Buttons } from './Buttons';
import { Cards, OtherCards, SmallCards } from './Cards';
import { ContentTexts } from './ContentTexts';
import { Drawings } from './Drawings';
import { EmptyStates, List } from './Lists';
import { SplashInProgress, SplashOverlay, SplashWithFooter } from './Splashes';

/** One line a page: `?page=buttons`. */
export const pages: Record<string, ComponentType> = {
  buttons: Buttons,
  cards: Cards,
  contentTexts: ContentTexts,
  drawings: Drawings,
  emptyStates: EmptyStates,
  list: List,
  otherCards: OtherCards,
  smallCards: SmallCards,
  splash: SplashOverlay,
  splashFooter: SplashWithFooter,
  splashInProgress: SplashInProgress,
};
