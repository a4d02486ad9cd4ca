/** On devices, only a hardware keyboard moves the focus. */
export const isFocusedByKey = (_view: unknown) => true;
