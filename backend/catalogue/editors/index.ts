import type { Editor } from '../editing/editor';
import { basketball } from './basketball';
import { fenwick } from './fenwick';
import { academy, fights, southernFights } from './fights';
import { football } from './football';
import { golf } from './golf';
import { ostrel } from './ostrel';
import { rodeo } from './rodeo';
import { sandbox } from './sandbox';
import { brae, corvel, dunmoreBenelux, dunmorePortugal } from './television';

/** Who puts the catalogue of each realm together. */
export const editors: Record<string, (editor: Editor) => void> = {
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
