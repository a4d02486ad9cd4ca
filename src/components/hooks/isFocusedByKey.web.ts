/** A click moves the focus too. */
export const isFocusedByKey = (view: unknown) =>
  view instanceof Element && view.matches(':focus-visible');
