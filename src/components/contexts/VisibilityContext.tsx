import { createContext, type ReactNode, useContext } from 'react';
import { useIsAppActive } from '@/components/hooks/useIsAppActive';
import { useIsScreenVisible } from '@/components/hooks/useIsScreenVisible';

const Context = createContext(true);

interface Props {
  componentId: string;
  children: ReactNode;
}

/** Tells the components of a screen whether another screen or tab covers it. */
export const VisibilityProvider = ({ componentId, children }: Props) => (
  <Context value={useIsScreenVisible(componentId)}>{children}</Context>
);

/** Whether the app is in the foreground with the caller's screen on top. */
export function useIsInView() {
  const isVisible = useContext(Context);
  return useIsAppActive() && isVisible;
}
