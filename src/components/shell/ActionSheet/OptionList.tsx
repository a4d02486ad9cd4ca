import type { ReactNode } from 'react';
import { FlatList, View } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { Touchable } from '@/components/ui/Touchable';
import { VLKText } from '@/components/ui/VLKText';
import { buildStyles } from './styles';

interface OptionListProps<Option> {
  options: readonly Option[];
  keyOf: (option: Option, index: number) => string;
  renderOption: (option: Option, index: number) => ReactNode;
  /** Longer lists scroll. */
  maxHeight?: number;
  onEndReached?: () => void;
  testID?: string;
  role: 'menu' | 'radiogroup';
}

/** The rows of a sheet, between hairlines. */
export function OptionList<Option>({
  options,
  keyOf,
  renderOption,
  maxHeight,
  ...list
}: OptionListProps<Option>) {
  const styles = buildStyles(useRealm().theme);
  return (
    <FlatList
      {...list}
      data={options}
      // Rows change with what their parent knows beside the options.
      extraData={renderOption}
      keyExtractor={keyOf}
      renderItem={({ item, index }) => <>{renderOption(item, index)}</>}
      ItemSeparatorComponent={Separator}
      style={[styles.list, { maxHeight }]}
      contentContainerStyle={styles.rows}
    />
  );
}

const Separator = () => <View style={buildStyles(useRealm().theme).separator} />;

interface OptionRowProps {
  text: string;
  onPress: () => void;
  isDestructive?: boolean;
  /** Absent in a menu, where nothing is selected. */
  isSelected?: boolean;
  testID?: string;
  children?: ReactNode;
}

export function OptionRow({
  text,
  onPress,
  isDestructive = false,
  isSelected,
  testID,
  children,
}: OptionRowProps) {
  const styles = buildStyles(useRealm().theme);
  return (
    <Touchable
      onPress={onPress}
      style={styles.row}
      accessibilityRole={isSelected === undefined ? 'menuitem' : 'radio'}
      aria-checked={isSelected}
      testID={testID}
    >
      <VLKText style={[styles.option, isDestructive && styles.destructive]}>{text}</VLKText>
      {children}
    </Touchable>
  );
}
