import { arrows, contentActions, general } from './general';
import { logos } from './logos';
import { devices, player } from './player';
import { emptyStates, sports } from './sports';

export { type Drawing, GRID, PEN } from './drawing';

export const drawings = {
  ...arrows,
  ...general,
  ...contentActions,
  ...player,
  ...devices,
  ...emptyStates,
  ...sports,
  ...logos,
};
