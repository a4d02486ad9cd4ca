/**
 * Hides a view's content from screen readers and, in a browser, from the keyboard. `inert` exists
 * only in react-native-web.
 */
export const concealed = (isConcealed = false) => ({
  'aria-hidden': isConcealed,
  inert: isConcealed,
});
