import { flushSync } from 'react-dom';
import type { Task } from './types';

/** Renders a task's updates in its own turn, where React would add them to the render of a scroll. */
export const runTask = (task: Task) => flushSync(task);
