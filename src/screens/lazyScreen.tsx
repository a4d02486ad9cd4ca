import { type ComponentType, createElement, use, useEffect } from 'react';
import { LoadError, useLazyModule } from '@/components/ui/Lazy';
import { Loader } from '@/components/ui/Loader';
import type { ScreenComponent } from '@/platform/navigation/types';
import type { LazyModule } from '@/utils/lazyModule';
import { getGoBack } from './getGoBack';

/**
 * A screen of a lazy area. It suspends, which makes the navigation layer render its `Fallback` and
 * delay `didAppear` until the screen can listen. The fallback starts the load in an effect, because
 * React repeats a suspended render freely. The transition needs `options` before the area is loaded.
 */
export function lazyScreen<Area, Props extends object>(
  area: LazyModule<Area>,
  select: (area: Area) => ComponentType<Props>,
  options?: ScreenComponent['options'],
) {
  let Screen: ComponentType<Props> | undefined;
  return Object.assign(
    (props: Props) => {
      const module = area.current ?? use(area.loaded);
      Screen ??= select(module);
      return createElement(Screen, props);
    },
    { options, Fallback: createScreenFallback(area), prefetchWhenIdle: area.prefetchWhenIdle },
  );
}

/** A top bar has no space for an error view, so its components stay empty until they have loaded. */
export function lazyBarComponent<Area, Props extends object>(
  area: LazyModule<Area>,
  select: (area: Area) => ComponentType<Props>,
) {
  return Object.assign(lazyScreen(area, select), { Fallback: createEmptyFallback(area) });
}

/** The user does not wait for a pop-up that the app opens by itself, so its loading is not shown. */
export function lazyPopUp<Area, Props extends object>(
  area: LazyModule<Area>,
  select: (area: Area) => ComponentType<Props>,
  options?: ScreenComponent['options'],
) {
  return Object.assign(lazyScreen(area, select, options), { Fallback: createPopUpFallback(area) });
}

const createScreenFallback = (area: LazyModule<unknown>) => (props: object) => {
  const { hasFailed, retry } = useLazyModule(area);
  if (!hasFailed) return <Loader />;
  return <LoadError onRetry={retry} onBack={getGoBack(props)} fullScreen />;
};

const createEmptyFallback = (area: LazyModule<unknown>) => () => {
  useLazyModule(area);
  return null;
};

/** Closes a pop-up that cannot load, because it would swallow all taps. */
const createPopUpFallback = (area: LazyModule<unknown>) => (props: object) => {
  const { hasFailed } = useLazyModule(area);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the props never change
  useEffect(() => {
    if (hasFailed) getGoBack(props)?.();
  }, [hasFailed]);
  return null;
};
