// One chunk for both generations, which share their widgets. Each has a folder of its own.
export * as flow from './flow';
export * as legacy from './legacy';
