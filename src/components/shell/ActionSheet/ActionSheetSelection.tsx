import { memo, type ReactElement } from 'react';
import { useRealm } from '@/components/contexts/RealmContext';
import { Icon } from '@/components/ui/Icon';
import { TestIDs } from '@/config/testIDs';
import { OptionList, OptionRow } from './OptionList';

export interface SelectionOption {
  label: string;
  value: string | number;
}

// Padding would make the selected row taller than the others.
const NO_PADDING = { padding: 0 };

interface Props {
  options?: readonly SelectionOption[];
  value?: SelectionOption['value'];
  /** Called after the sheet has closed. */
  onChange: (option: SelectionOption) => void;
  onEndReached?: () => void;
  footer?: ReactElement;
  /** Injected by the action sheet. */
  onPressClose: (callback?: () => void) => void;
}

// Memoised, because the sheet re-renders once it has measured itself.
export const ActionSheetSelection = memo(function ActionSheetSelection({
  options = [],
  value,
  onChange,
  onEndReached,
  footer,
  onPressClose,
}: Props) {
  const { colors } = useRealm().theme;
  return (
    <OptionList
      role="radiogroup"
      options={options}
      getKey={(option, index) => `${option.value}-${index}`}
      onEndReached={onEndReached}
      footer={footer}
      testID={TestIDs.ACTION_SHEET_SELECTION_LIST}
      renderOption={(option, index) => (
        <OptionRow
          text={option.label}
          isSelected={option.value === value}
          onPress={() => onPressClose(() => onChange(option))}
          testID={`${TestIDs.ACTION_SHEET_SELECTION_ITEM}_${index}`}
        >
          {option.value === value && (
            <Icon icon="Tick" fill={colors.primary} width={16} height={16} style={NO_PADDING} />
          )}
        </OptionRow>
      )}
    />
  );
});
