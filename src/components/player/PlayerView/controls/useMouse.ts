const NOWHERE = { current: false };

/** Devices report no mouse. */
export const useMouse = (..._args: unknown[]) => NOWHERE;
