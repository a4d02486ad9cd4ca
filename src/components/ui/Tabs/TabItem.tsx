import type { ReactNode } from 'react';
import type { LabelKey } from '@/services/translations';

export interface TabItemProps {
  /** The key of the label that its header shows. */
  label: LabelKey;
  /** Of its header. */
  testID?: string;
  children?: ReactNode;
}

export const TabItem = ({ children }: TabItemProps) => children;
