import type { Screens } from '@/config/screens';
import { broadcaster, guide, outdatedApp, rodeo } from './catalogue';
import { flowSignIn, legacySignIn } from './signIn';
import { basketball, fight, football, golf } from './sports';

export { makeVisit, type Tour, type Visit } from './visit';

/** Walks through the local backend's realms which together visit every screen. */
export const tours = {
  broadcaster,
  guide,
  rodeo,
  football,
  basketball,
  golf,
  fight,
  flowSignIn,
  legacySignIn,
  outdatedApp,
};

type Visited = (typeof tours)[keyof typeof tours]['arrival' | 'round'][number]['screen'];

// `tsc` names here any screen that no tour visits.
({}) satisfies Record<Exclude<Screens, Visited>, 'needs a visit'>;
