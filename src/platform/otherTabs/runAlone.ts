export const runAlone = <T>(task: () => Promise<T>) => task();
