/** An action record. A payload that is given but empty (null, false, 0, '') is still a payload. */
export function createAction<T extends string>(type: T): { type: T };
export function createAction<T extends string, P>(type: T, payload: P): { type: T; payload: P };
export function createAction(type: string, payload?: unknown) {
  return payload === undefined ? { type } : { type, payload };
}

/** Every action that a table of creators can make. */
export type ActionOf<Creators extends Record<string, (...args: never[]) => { type: string }>> =
  ReturnType<Creators[keyof Creators]>;
