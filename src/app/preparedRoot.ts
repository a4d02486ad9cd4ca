import type { AppScreenState } from '@/config/screens';
import { setDefaultNavigationOptions } from '@/navigation';
import { navigation } from '@/platform/navigation';
import type { RootLayout } from '@/platform/navigation/types';
import { DependencyManager } from '@/services/dependencyManager';
import { getStore } from '@/store';
import { getTranslations } from '@/store/language/selectors';
import { buildRoot } from './roots';

const getLabels = () => getTranslations(getStore().getState());

/** The root that is mounted behind the first splash. */
let prepared: { state: AppScreenState; root: RootLayout; labels: unknown } | undefined;

/** Tabs and screens read their labels once, so labels that arrive later need a new root. */
const findRoot = (state: AppScreenState) =>
  prepared?.state === state && prepared.labels === getLabels() ? prepared.root : undefined;

/**
 * Mounts the root of this state behind the first splash, which lasts at least two seconds. Without a
 * state, it unmounts the prepared root.
 */
export function prepareRoot(state?: AppScreenState) {
  if (state ? findRoot(state) : !prepared) return;
  if (state) setDefaultNavigationOptions(DependencyManager.getRealmData()?.theme);
  prepared = state && { state, root: buildRoot(state), labels: getLabels() };
  navigation.prepareRoot(prepared?.root);
}

/** Returns the root to show for this state: the prepared one if it is up to date, or a new one. */
export function takeRoot(state: AppScreenState) {
  const root = findRoot(state) ?? buildRoot(state);
  prepared = undefined;
  return root;
}
