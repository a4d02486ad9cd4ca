/**
 * Kills the process that `startBackends` stored, if there is one.
 */
export default () => globalThis.backends?.kill();
