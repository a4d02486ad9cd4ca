import type { CatalogueBuilder } from '../builder/builder';
import { basketball } from './basketball';
import { fenwick } from './fenwick';
import { academy, fights, southernFights } from './fights';
import { football } from './football';
import { golf } from './golf';
import { ostrel } from './ostrel';
import { rodeo } from './rodeo';
import { sandbox } from './sandbox';
import { brae, corvel, dunmoreBenelux, dunmorePortugal } from './television';

/** The seed of each realm's catalogue. */
export const seeds: Record<string, (builder: CatalogueBuilder) => void> = {
  'vlk.ostrel': ostrel,
  'vlk.corvel': corvel,
  'vlk.kest': fights,
  'vlk.kestsul': southernFights,
  'vlk.admkest': academy,
  'vlk.pravo': basketball,
  'vlk.lintor': golf,
  'vlk.tarn': football,
  'vlk.brae': brae,
  'vlk.rusk': rodeo,
  'vlk.dunmorept': dunmorePortugal,
  'vlk.dunmorebl': dunmoreBenelux,
  'vlk.fenwick': fenwick,
  'vlk.sandbox': sandbox,
};
