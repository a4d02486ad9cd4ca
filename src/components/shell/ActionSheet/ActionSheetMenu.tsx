import { dismissOverlay, showActionSheet } from '@/navigation';
import { OptionList, OptionRow } from './OptionList';

interface Props {
  /** No two alike. */
  options: readonly string[];
  destructiveButtonIndex?: number;
  cancelButtonIndex?: number;
  onSelect: (index: number) => void;
  /** The sheet's own. */
  componentId?: string;
}

export function ActionSheetMenu({ options, destructiveButtonIndex, onSelect, componentId }: Props) {
  return (
    <OptionList
      role="menu"
      options={options}
      keyOf={option => option}
      renderOption={(option, index) => (
        <OptionRow
          text={option}
          isDestructive={index === destructiveButtonIndex}
          onPress={() => {
            onSelect(index);
            if (componentId) dismissOverlay(componentId);
          }}
        />
      )}
    />
  );
}

export const showActionSheetMenu = (props: Omit<Props, 'componentId'>) =>
  showActionSheet(ActionSheetMenu, props);
