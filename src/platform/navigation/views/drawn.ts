import { useEffect } from 'react';
import { reportAppearances } from '../appearances';
import { getTree } from '../store';

const drawn = new Set<string>();
const isDrawn = (key: string) => drawn.has(key);

export const reportDrawn = () => reportAppearances(getTree(), isDrawn);

/** Stands after a component: once it is there, so is all that the component draws and listens to. */
export function Drawn({ placeKey }: { placeKey: string }) {
  useEffect(() => {
    drawn.add(placeKey);
    reportDrawn();
    return () => {
      drawn.delete(placeKey);
      reportDrawn();
    };
  }, [placeKey]);
  return null;
}
