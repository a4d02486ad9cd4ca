import type { ComponentType } from 'react';
import { Banners } from './Banners';
import { Buttons } from './Buttons';
import { Cards, OtherCards, SmallCards } from './Cards';
import { ContentTexts } from './ContentTexts';
import { Controls, Inputs, TabBar } from './Controls';
import { Engine } from './Engine';
import { MarkdownText, Page } from './ExternalContent';
import { Heroes, SingleHeroes } from './Heroes';
import { IconSheet } from './IconSheet';
import { Images } from './Images';
import { EmptyStates, List } from './Lists';
import { Player } from './Player';
import { BannerRows, Rows } from './Rows';
import { SplashInProgress, SplashOverlay, SplashWithFooter } from './Splashes';

/** The gallery's pages, selected with `?page=buttons`. */
export const pages: Record<string, ComponentType> = {
  bannerRows: BannerRows,
  banners: Banners,
  buttons: Buttons,
  cards: Cards,
  contentTexts: ContentTexts,
  controls: Controls,
  icons: IconSheet,
  emptyStates: EmptyStates,
  engine: Engine,
  heroes: Heroes,
  inputs: Inputs,
  list: List,
  markdown: MarkdownText,
  otherCards: OtherCards,
  images: Images,
  player: Player,
  rows: Rows,
  singleHeroes: SingleHeroes,
  smallCards: SmallCards,
  splash: SplashOverlay,
  splashFooter: SplashWithFooter,
  splashInProgress: SplashInProgress,
  tabs: TabBar,
  webPage: Page,
};
