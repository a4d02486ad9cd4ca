export type Task = () => void;
type TaskPriority = 'soon' | 'later';

/**
 * Runs tasks one per turn of the event loop, so that frames and touches get through between them.
 * `later` tasks wait for idle time, and a task that is already queued is not added again. Returns a
 * function that cancels the task.
 */
export type QueueTask = (task: Task, priority: TaskPriority) => () => void;
