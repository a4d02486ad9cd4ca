const isInUse = () => false;

/** Devices report neither a mouse nor the focus of a hardware keyboard. */
export const usePointerAndKeys = (..._args: unknown[]) => isInUse;
