import type { Editor } from '../editor';
import { ostrel } from './ostrel';

/** Who puts the catalogue of each realm together. */
export const editors: Record<string, (editor: Editor) => void> = {
  'vlk.ostrel': ostrel,
  'vlk.corvel': ostrel,
  'vlk.kest': ostrel,
  'vlk.kestsul': ostrel,
  'vlk.admkest': ostrel,
  'vlk.pravo': ostrel,
  'vlk.lintor': ostrel,
  'vlk.tarn': ostrel,
  'vlk.brae': ostrel,
  'vlk.rusk': ostrel,
  'vlk.dunmorept': ostrel,
  'vlk.dunmorebl': ostrel,
  'vlk.fenwick': ostrel,
  'vlk.sandbox': ostrel,
};
