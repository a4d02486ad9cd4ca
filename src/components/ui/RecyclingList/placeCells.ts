interface Drawn {
  lines: number;
  /** The first column that is drawn. */
  first: number;
  /** So many columns are drawn. */
  drawnCount: number;
}

/**
 * The items column by column. As the columns move on, each item that comes in takes the slot of
 * one that went.
 */
export function placeCells<Item>(items: readonly Item[], { lines, first, drawnCount }: Drawn) {
  const from = first * lines;
  return items.slice(from, from + drawnCount * lines).map((item, at) => ({
    item,
    slot: (from + at) % (drawnCount * lines),
    column: first + Math.floor(at / lines),
    line: at % lines,
  }));
}
