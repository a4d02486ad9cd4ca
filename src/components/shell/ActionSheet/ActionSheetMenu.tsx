import { dismissOverlay, showActionSheet } from '@/navigation';
import { OptionList, OptionRow } from './OptionList';

interface Props {
  /** The options must be unique, because they are the list keys. */
  options: readonly string[];
  destructiveButtonIndex?: number;
  cancelButtonIndex?: number;
  onSelect: (index: number) => void;
  /** Injected by the action sheet. */
  componentId?: string;
}

export function ActionSheetMenu({ options, destructiveButtonIndex, onSelect, componentId }: Props) {
  return (
    <OptionList
      role="menu"
      options={options}
      getKey={option => option}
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
