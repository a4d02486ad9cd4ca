import type { ReactNode } from 'react';

export interface TabItemProps {
  /** The key of the label that its header shows. */
  label: string;
  /** Of its header. */
  testID?: string;
  children?: ReactNode;
}

export const TabItem = ({ children }: TabItemProps) => children;
