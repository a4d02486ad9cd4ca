/** Only an undefined payload is left out: null, false, 0 and '' are kept. */
export function createAction<T extends string>(type: T): { type: T };
export function createAction<T extends string, P>(type: T, payload: P): { type: T; payload: P };
export function createAction(type: string, payload?: unknown) {
  return payload === undefined ? { type } : { type, payload };
}

/** The union of the actions that an object of action creators returns. */
export type ActionOf<Creators extends Record<string, (...args: never[]) => { type: string }>> =
  ReturnType<Creators[keyof Creators]>;
