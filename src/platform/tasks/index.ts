import type { QueueTask, Task } from './types';

const queues = { soon: new Set<Task>(), later: new Set<Task>() };
let timer: ReturnType<typeof setTimeout> | undefined;

const isEmpty = () => queues.soon.size + queues.later.size === 0;

function runNext() {
  const queue = queues.soon.size > 0 ? queues.soon : queues.later;
  const [task] = queue;
  if (!task) return;
  queue.delete(task);
  if (!isEmpty()) timer = setTimeout(runNext);
  task();
}

export const queueTask: QueueTask = (task, priority) => {
  if (isEmpty()) timer = setTimeout(runNext);
  queues[priority].add(task);
  return () => {
    queues[priority].delete(task);
    if (isEmpty()) clearTimeout(timer);
  };
};
