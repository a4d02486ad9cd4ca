import { useEffect } from 'react';
import { reportAppearances } from '../appearances';
import { getTree } from '../store';

const mountedKeys = new Set<string>();
const isMounted = (key: string) => mountedKeys.has(key);

export const reportMounted = () => reportAppearances(getTree(), isMounted);

/** Rendered after a component, so that its effect runs after the component adds its listeners. */
export function MountReporter({ nodeKey }: { nodeKey: string }) {
  useEffect(() => {
    mountedKeys.add(nodeKey);
    reportMounted();
    return () => {
      mountedKeys.delete(nodeKey);
      reportMounted();
    };
  }, [nodeKey]);
  return null;
}
