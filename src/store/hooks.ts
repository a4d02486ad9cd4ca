// biome-ignore lint/style/noRestrictedImports: this module adds the types
import { useDispatch, useSelector, useStore } from 'react-redux';
import type { RootState } from './slices';
import type { AppStore } from './store';

/**
 * These are the plain react-redux hooks at run time; withTypes only fixes their types to this
 * store.
 */
export const useAppSelector = useSelector.withTypes<RootState>();
export const useAppDispatch = useDispatch.withTypes<AppStore['dispatch']>();
export const useAppStore = useStore.withTypes<AppStore>();
