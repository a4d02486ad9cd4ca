/**
 * How a room asks a later one for something: it declares the question with the answer that holds
 * until start-up fills it in.
 *
 *   export const signOut = hook(async () => {});      // services
 *   signOut.fill(() => session.logOut());             // app
 */
export function hook<Args extends unknown[], Answer>(unfilled: (...args: Args) => Answer) {
  let answer = unfilled;
  return Object.assign((...args: Args) => answer(...args), {
    fill(filled: (...args: Args) => Answer) {
      answer = filled;
    },
  });
}
