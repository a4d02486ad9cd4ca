/*
 * Shares the window size through a context that follows the platform window.
 */
import { createContext, memo, type ReactNode, useContext, useSyncExternalStore } from 'react';
import { appWindow } from '@/platform/window';

const Context = createContext(appWindow.size());

/**
 * React compares snapshots by identity, so size() must return the same object until the size
 * changes.
 */
const Provider = memo(function DimensionProvider({ children }: { children: ReactNode }) {
  return (
    <Context value={useSyncExternalStore(appWindow.onChange, appWindow.size)}>{children}</Context>
  );
});

/** The current window size; consumers re-render when the device rotates. */
export const DimensionContext = { Provider, Context, Consumer: Context.Consumer };

export const useDimensions = () => useContext(Context);
