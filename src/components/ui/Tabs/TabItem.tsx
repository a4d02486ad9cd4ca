import type { ReactNode } from 'react';
import type { LabelKey } from '@/services/translations';

export interface TabItemProps {
  /** The label key of the tab's header. */
  label: LabelKey;
  /** The test ID of the tab's header. */
  testID?: string;
  children?: ReactNode;
}

export const TabItem = ({ children }: TabItemProps) => children;
