import { createContext, type Ref, useContext } from 'react';
import { View, type ViewProps } from 'react-native';

const ConcealedContext = createContext(false);

/** Whether something covers the component, which stays mounted meanwhile. */
export const useIsConcealed = () => useContext(ConcealedContext);

interface Props extends ViewProps {
  ref?: Ref<View>;
  isConcealed?: boolean;
}

/**
 * A view whose content can be hidden from screen readers, from the back button and, in a browser,
 * from the keyboard. `inert` exists only in react-native-web.
 */
export function Concealable({ isConcealed = false, ...props }: Props) {
  const inert = { inert: isConcealed };
  return (
    <ConcealedContext value={useIsConcealed() || isConcealed}>
      <View {...props} {...inert} aria-hidden={isConcealed} />
    </ConcealedContext>
  );
}
