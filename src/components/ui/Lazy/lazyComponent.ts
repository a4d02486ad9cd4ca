import { type ComponentType, createElement, type ReactNode } from 'react';
import type { LazyModule } from '@/utils/lazyModule';
import { useLazyModule } from './useLazyModule';

/** A component of a lazy module. Until the module has loaded it renders the fallback, or nothing. */
export const lazyComponent =
  <Module, Props extends object>(
    lazy: LazyModule<Module>,
    select: (module: Module) => ComponentType<Props>,
    renderFallback?: (state: { hasFailed: boolean; retry: () => void }, props: Props) => ReactNode,
  ) =>
  (props: Props) => {
    const { module, ...state } = useLazyModule(lazy);
    return module ? createElement(select(module), props) : renderFallback?.(state, props);
  };
