/** The parts of React's own record of a component that tell whether it was drawn. */
interface Fiber {
  /** 0, 1, 11, 14 and 15 are components; others are elements of the page and the like. */
  tag: number;
  flags: number;
  alternate: Fiber | null;
  child: Fiber | null;
  sibling: Fiber | null;
}

/** Runs in the page before the app does, and keeps the number in `window.renders`. */
export function countRenders() {
  const COMPONENTS = [0, 1, 11, 14, 15];
  const PERFORMED_WORK = 1;
  let renders = 0;
  Object.defineProperty(globalThis, 'renders', { get: () => renders });

  function count(fiber: Fiber | null, isNew: boolean) {
    for (let next = fiber; next; next = next.sibling) {
      const before = isNew ? null : next.alternate;
      if (COMPONENTS.includes(next.tag) && (!before || next.flags & PERFORMED_WORK)) renders += 1;
      // React leaves the children of what it did not draw as they were.
      if (next.child !== before?.child) count(next.child, !before);
    }
  }

  // React reports each drawing to a tool for developers, when there is one.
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
