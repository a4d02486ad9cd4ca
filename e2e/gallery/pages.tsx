import type { ComponentType } from 'react';
import { Banners } from './Banners';
import { Buttons } from './Buttons';
import { Cards, OtherCards, SmallCards } from './Cards';
import { ContentTexts } from './ContentTexts';
import { Controls, Inputs, TabBar } from './Controls';
import { Drawings } from './Drawings';
import { Heroes, SingleHeroes } from './Heroes';
import { EmptyStates, List } from './Lists';
import { MarkdownText, Page } from './Outside';
import { Pictures } from './Pictures';
import { BannerRows, Rows } from './Rows';
import { SplashInProgress, SplashOverlay, SplashWithFooter } from './Splashes';

/** One line a page: `?page=buttons`. */
export const pages: Record<string, ComponentType> = {
  bannerRows: BannerRows,
  banners: Banners,
  buttons: Buttons,
  cards: Cards,
  contentTexts: ContentTexts,
  controls: Controls,
  drawings: Drawings,
  emptyStates: EmptyStates,
  heroes: Heroes,
  inputs: Inputs,
  list: List,
  markdown: MarkdownText,
  otherCards: OtherCards,
  pictures: Pictures,
  rows: Rows,
  singleHeroes: SingleHeroes,
  smallCards: SmallCards,
  splash: SplashOverlay,
  splashFooter: SplashWithFooter,
  splashInProgress: SplashInProgress,
  tabs: TabBar,
  webPage: Page,
};
