import type { ReactElement, ReactNode } from 'react';

export type RenderText = (text: ReactNode) => ReactElement;

export interface TableField<Item> {
  key: keyof Item & string;
  label: string;
  /** Renders the whole cell. */
  renderer?: (item: Item, renderText: RenderText) => ReactNode;
  /** Renders the whole header cell. */
  headerRenderer?: (label: string, renderText: RenderText) => ReactNode;
}
