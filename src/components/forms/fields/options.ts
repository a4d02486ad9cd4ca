/*
 * Turns option text into label and value pairs and offers such pairs in an action sheet, which
 * hands the chosen pair back to the caller.
 */
import { ActionSheetSelection } from '@/components/shell/ActionSheet';
import { showActionSheet } from '@/navigation';
import type { DropdownOption } from '@/store/authentication/types';

/** Parses "Label;value|Label;value". A missing value equals the label. */
export const parseOptions = (text: string): DropdownOption[] =>
  text.split('|').map(pair => {
    // "Male;m|Other" gives the values "m" and "Other". The `||` below also covers an empty value,
    // as in "Other;".
    const [label = '', value] = pair.split(';');
    return { label, value: value || label };
  });

interface OptionSheet {
  title: string;
  options: readonly DropdownOption[];
  value?: string;
  /** Called after the sheet has closed. */
  onChange: (option: DropdownOption) => void;
}

export const showOptionSheet = ({ title, onChange, ...props }: OptionSheet) =>
  showActionSheet(ActionSheetSelection, {
    ...props,
    actionSheetTitle: title,
    canDragTopEdge: false,
    // Passes on just these two properties, with the value as a string whatever type the sheet
    // reports.
    onChange: ({ label, value }) => onChange({ label, value: String(value) }),
  });
