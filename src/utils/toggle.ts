/** Removes the item from the list if it is there, and appends it otherwise. */
export const toggle = <T>(list: readonly T[], item: T) =>
  list.includes(item) ? list.filter(other => other !== item) : [...list, item];
