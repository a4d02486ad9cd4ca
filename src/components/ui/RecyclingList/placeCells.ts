interface Range {
  lines: number;
  /** The first rendered column. */
  first: number;
  /** The number of rendered columns. */
  renderedCount: number;
}

/**
 * Lays the items out column by column. An item that scrolls in takes the slot of one that scrolled
 * out, so that React reuses the cell.
 */
export function placeCells<Item>(items: readonly Item[], { lines, first, renderedCount }: Range) {
  const from = first * lines;
  return items.slice(from, from + renderedCount * lines).map((item, at) => ({
    item,
    slot: (from + at) % (renderedCount * lines),
    column: first + Math.floor(at / lines),
    line: at % lines,
  }));
}
