import type { CSSProperties } from 'react';
import type { FixedColumnTableProps } from './FixedColumnTable';

/** One scroller with sticky parts, because a browser's scroll events trail the scrolling. */
export const FixedColumnTable = ({ corner, column, header, rows }: FixedColumnTableProps) => (
  // biome-ignore lint/a11y/noNoninteractiveTabindex: the keyboard scrolls only what has the focus
  <div style={styles.scroller} tabIndex={0}>
    <div style={styles.grid}>
      <div style={styles.statistics}>
        <div style={styles.header}>{header}</div>
        {rows}
      </div>
      <div style={styles.column}>
        <div style={styles.header}>{corner}</div>
        {column}
      </div>
    </div>
  </div>
);

const styles = {
  scroller: { flex: '1 1 0', overflow: 'auto', scrollbarWidth: 'none' },
  grid: { display: 'grid', width: 'max-content', minWidth: '100%' },
  statistics: { gridArea: '1 / 1', isolation: 'isolate' },
  column: { gridArea: '1 / 1', justifySelf: 'start', position: 'sticky', insetInlineStart: 0 },
  header: { position: 'sticky', top: 0, zIndex: 1 },
} satisfies Record<string, CSSProperties>;
