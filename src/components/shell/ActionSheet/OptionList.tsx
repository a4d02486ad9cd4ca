import { type ReactElement, type ReactNode, useDeferredValue } from 'react';
import { FlatList, View } from 'react-native';
import { tint } from '@/assets/colours';
import { useRealm } from '@/components/contexts/RealmContext';
import { Touchable } from '@/components/ui/Touchable';
import { VLKText } from '@/components/ui/VLKText';
import { ROW_HEIGHT, optionStyles as styles } from './styles';

// By default, each scroll step of a long list re-renders 140 rows. `strictMode` memoises them,
// but is missing from the list's types. Small batches fit in a frame.
const LONG_LIST_PROPS = { strictMode: true, windowSize: 7, maxToRenderPerBatch: 5 };

/** Longer lists scroll. */
const MAX_HEIGHT = 300;

interface OptionListProps<Option> {
  options: readonly Option[];
  getKey: (option: Option, index: number) => string;
  renderOption: (option: Option, index: number) => ReactNode;
  onEndReached?: () => void;
  footer?: ReactElement;
  testID?: string;
  role: 'menu' | 'radiogroup';
}

/** The rows of an action sheet, with separators. */
export function OptionList<Option>({
  options,
  getKey,
  renderOption,
  footer,
  ...list
}: OptionListProps<Option>) {
  const background = { backgroundColor: tint(useRealm().theme.colors.background) };
  // The height of a list that scrolls is known, so the sheet can open a frame before its rows mount.
  const scrolls = options.length * ROW_HEIGHT > MAX_HEIGHT;
  const showRows = useDeferredValue(true, !scrolls);
  if (!showRows) return <View style={[background, { height: MAX_HEIGHT }]} />;

  return (
    <FlatList
      {...LONG_LIST_PROPS}
      {...list}
      data={options}
      // Rows also depend on the parent's state, such as the selection.
      extraData={renderOption}
      keyExtractor={getKey}
      renderItem={({ item, index }) => <>{renderOption(item, index)}</>}
      ItemSeparatorComponent={Separator}
      ListFooterComponent={footer}
      style={[styles.list, background, { maxHeight: MAX_HEIGHT }]}
      contentContainerStyle={styles.rows}
    />
  );
}

const Separator = () => <View style={styles.separator} />;

interface OptionRowProps {
  text: string;
  onPress: () => void;
  isDestructive?: boolean;
  /** Undefined in a menu, which has no selection. */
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
  const fontFamily = useRealm().theme.fonts.primaryName;
  return (
    <Touchable
      onPress={onPress}
      style={styles.row}
      accessibilityRole={isSelected === undefined ? 'menuitem' : 'radio'}
      aria-checked={isSelected}
      testID={testID}
    >
      <VLKText style={[styles.option, { fontFamily }, isDestructive && styles.destructive]}>
        {text}
      </VLKText>
      {children}
    </Touchable>
  );
}
