/** Whether one of the controls has the focus, and not from a click. */
export const hasKeyboardFocus = (controls: unknown) =>
  controls instanceof Element && controls.querySelector(':focus-visible') !== null;
