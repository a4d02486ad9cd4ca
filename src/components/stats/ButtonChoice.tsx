/*
 * Renders a row of equally wide buttons of which the parent holds the selection. A press hands the
 * choice's `value` to `onSelect`, and the button shows as selected once the parent passes that
 * value back as `selectedId`. The font props travel through the list to each button's label.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { Touchable } from '@/components/ui/Touchable';
import { STATS_UI_COLORS } from './colors';
import { baseText, type FontProps, getFontStyle } from './text';

export interface Choice {
  label: string;
  /**
   * Serves as the React key and is compared with `selectedId`, so it must be unique within a list.
   */
  value: string;
}

interface Props extends Choice, FontProps {
  onPress: (value: string) => void;
  isSelected?: boolean;
}

/**
 * What is left of the props after the named ones is the font settings, which style the label from
 * a base size of 10.
 */
export const ButtonChoice = ({ label, value, onPress, isSelected = false, ...font }: Props) => (
  <Touchable
    onPress={() => onPress(value)}
    activeOpacity={0.8}
    hitSlop={HIT_SLOP}
    accessibilityRole="button"
    aria-selected={isSelected}
    style={styles.touchable}
  >
    <View style={[styles.button, isSelected ? styles.selected : styles.unselected]}>
      <Text numberOfLines={1} style={[styles.label, getFontStyle(10, font)]}>
        {label}
      </Text>
    </View>
  </Touchable>
);

interface ButtonChoiceListProps extends FontProps {
  choices: readonly Choice[];
  onSelect: (value: string) => void;
  /** The value of the selected choice. */
  selectedId?: string;
}

/**
 * With no `selectedId`, or one that matches no choice, all the buttons are drawn as unselected.
 */
export const ButtonChoiceList = ({
  choices,
  onSelect,
  selectedId,
  ...font
}: ButtonChoiceListProps) => (
  <View style={styles.list}>
    {choices.map(({ label, value }) => (
      <ButtonChoice
        key={value}
        {...font}
        label={label}
        value={value}
        isSelected={value === selectedId}
        onPress={onSelect}
      />
    ))}
  </View>
);

/**
 * Adds 6 above and below the minimum height of 32, which gives a touch height of at least 44.
 * Being a constant below its users is fine, as they read it only when they render.
 */
const HIT_SLOP = { top: 6, bottom: 6 };

const styles = StyleSheet.create({
  // The padding keeps the clipped list from cutting off the hit slop.
  list: { flexDirection: 'row', gap: 10, paddingVertical: HIT_SLOP.top, overflow: 'hidden' },
  touchable: { flex: 1 },
  button: {
    minHeight: 32,
    justifyContent: 'center',
    paddingHorizontal: 2,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: STATS_UI_COLORS.lightGrey,
  },
  selected: { backgroundColor: STATS_UI_COLORS.lightGrey },
  unselected: { opacity: 0.6 },
  label: { ...baseText, textAlign: 'center' },
});
