import { createContext, use } from 'react';

export const PreparingContext = createContext(false);

/** True while the component is mounted in a prepared root, which the user cannot see yet. */
export const useIsPreparing = () => use(PreparingContext);
