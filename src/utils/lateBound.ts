/**
 * A function that a lower layer calls and `app/wiring.ts` implements, for the few cases in which a
 * plain import or a dispatched action cannot reach the higher layer. It throws until it is bound.
 */
export function lateBound<Fn extends (...args: never[]) => unknown>(name: string) {
  type Implementation = (...args: Parameters<Fn>) => ReturnType<Fn>;
  let implementation: Implementation | undefined;

  const call: Implementation = (...args) => {
    if (!implementation) throw new Error(`${name} was called before it was bound`);
    return implementation(...args);
  };

  return Object.assign(call, {
    bindTo(fn: Implementation) {
      implementation = fn;
    },
  });
}
