/** What a list holds after a further page: each entry once, in the order they came. */
export const union = <Entry>(stored: Entry[], fresh: Entry[]) => [
  ...new Set([...stored, ...fresh]),
];
