import type { ValueOf } from '@/utils/valueOf';

/** The sports data feeds that the backend relays. */
export const ExternalProvider = {
  NL: 'NL',
  FIGHT_METRIC: 'FIGHT_METRIC',
  OPTA: 'OPTA',
  SMT: 'SMT',
  NBA: 'NBA',
} as const;
export type ExternalProvider = ValueOf<typeof ExternalProvider>;
