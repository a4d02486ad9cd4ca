import { ONE_HOUR } from '@/services/dates';
import { getCustomisation } from './layout';

/** Whether a programme can be played from its start on the channel's live stream. */
export function canCatchUp(startDate: number, now = Date.now()) {
  const { enableEPGPlayback, renderHoursBehind } = getCustomisation();
  return enableEPGPlayback && startDate >= now - renderHoursBehind * ONE_HOUR && startDate <= now;
}
