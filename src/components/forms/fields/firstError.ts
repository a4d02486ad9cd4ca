import { createContext, use, useEffect, useRef } from 'react';
import { Keyboard, type View } from 'react-native';
import { useStableCallback } from '@/components/hooks/useStableCallback';

interface FirstError {
  /** The effects of the fields run in order, so the first invalid field ends the search. */
  search?: { isDone: boolean };
  /** Starts a search. The errors may be rendered together with it. */
  showFirstError: () => void;
  scrollTo: (field: View) => void;
}

export const FirstErrorContext = createContext<FirstError>({
  showFirstError() {},
  scrollTo() {},
});

export const useShowFirstError = () => use(FirstErrorContext).showFirstError;

/**
 * Returns the ref of a field that scrolls into view when it is the first invalid one. A field that
 * takes text also gets the focus.
 */
export function useFirstError(isInvalid: boolean, focus: () => void = Keyboard.dismiss) {
  const field = useRef<View>(null);
  const { search, scrollTo } = use(FirstErrorContext);
  const answer = useStableCallback(() => {
    if (!search || search.isDone || !isInvalid) return;
    search.isDone = true;
    focus();
    // A browser has scrolled to the focused input by the next frame.
    requestAnimationFrame(() => field.current && scrollTo(field.current));
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each search is answered once
  useEffect(answer, [search]);
  return field;
}
