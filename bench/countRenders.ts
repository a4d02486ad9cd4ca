/** The fields of a React fiber that show whether it rendered. */
interface Fiber {
  /** 0, 1, 11, 14 and 15 are components; the others are host elements and the like. */
  tag: number;
  flags: number;
  alternate: Fiber | null;
  child: Fiber | null;
  sibling: Fiber | null;
  memoizedProps: unknown;
}

/**
 * An init script that counts component renders in `window.renders`, except in and below the
 * components that have the prop `ignoredProp`.
 */
export function countRenders(ignoredProp?: string) {
  const COMPONENTS = [0, 1, 11, 14, 15];
  const PERFORMED_WORK = 1;
  let renders = 0;
  Object.defineProperty(globalThis, 'renders', { get: () => renders });

  function count(fiber: Fiber | null, isNew: boolean) {
    for (let next = fiber; next; next = next.sibling) {
      if (ignoredProp && ignoredProp in Object(next.memoizedProps)) continue;
      const before = isNew ? null : next.alternate;
      if (COMPONENTS.includes(next.tag) && (!before || next.flags & PERFORMED_WORK)) renders += 1;
      // React reuses the children of a fiber that it skipped.
      if (next.child !== before?.child) count(next.child, !before);
    }
  }

  // React reports each commit to the DevTools hook.
  Object.assign(globalThis, {
    __REACT_DEVTOOLS_GLOBAL_HOOK__: {
      supportsFiber: true,
      renderers: new Map(),
      inject: () => 1,
      onCommitFiberRoot: (_: number, root: { current: Fiber }) => count(root.current, false),
      onCommitFiberUnmount() {},
      onPostCommitFiberRoot() {},
    },
  });
}
