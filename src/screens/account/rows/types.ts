import type { ValueOf } from '@/utils/valueOf';

export const PreferenceItemType = { BUTTON: 0, RADIO: 1, SWITCH: 2, TEXT: 3 } as const;
export type PreferenceItemType = ValueOf<typeof PreferenceItemType>;

export interface PreferenceOption {
  id: string;
  label: string;
  /** Shown on the selection screen only. */
  description?: string;
}

export interface PreferenceRow {
  key: string;
  type: PreferenceItemType;
  title: string;
  /** For a radio row, the label of the selected option. */
  value?: string | boolean;
  options?: PreferenceOption[];
  onPress?: () => void;
  /** Receives the position of a switch, or the id of a radio option. */
  onValueChange?: (value: string | boolean) => void;
  testID: string;
  titleTestID?: string;
}
