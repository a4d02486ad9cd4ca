import { useEffect, useState } from 'react';
import { queueTask } from '@/platform/tasks';

/**
 * The width to fill with cells. At most the window's width renders at mount; the rest follows one
 * list at a time. A transition would not do, because a scroll keeps restarting it.
 */
export function useRenderedWidth(windowWidth: number, overscan: number, defersCells: boolean) {
  const widths = { empty: 0, window: windowWidth, overscan: windowWidth + overscan };
  const [stage, setStage] = useState<keyof typeof widths>(defersCells ? 'empty' : 'window');

  useEffect(() => {
    if (stage === 'empty') return queueTask(() => setStage('window'), 'soon');
    if (stage === 'window') return queueTask(() => setStage('overscan'), 'later');
  }, [stage]);

  return widths[stage];
}
