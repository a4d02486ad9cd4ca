import { keepUnchanged } from '@/utils/merge';
import { hasSameElements } from './lists';
import type { RootState } from './slices';

/**
 * A memoised selector for one component that shows live data. It runs again only when its input or
 * arguments change, and the unchanged parts of its result keep their references.
 */
export function createSharingSelector<Args extends unknown[], Result>(
  getInput: NoInfer<(state: RootState, ...args: Args) => unknown>,
  select: (state: RootState, ...args: Args) => Result,
) {
  let last: { inputs: unknown[]; result: Result } | undefined;
  return (state: RootState, ...args: Args) => {
    const inputs = [getInput(state, ...args), ...args];
    if (!last || !hasSameElements(last.inputs, inputs)) {
      last = { inputs, result: keepUnchanged(last?.result, select(state, ...args)) };
    }
    return last.result;
  };
}
