/*
 * Draws one settings row and picks its control by `type`. `PreferenceItem` looks the control up in
 * `controls` and passes on all its props, from which each control takes what it needs. Only a
 * button row is touchable as a whole; switches and radio options report their own presses through
 * `onValueChange`. These components keep no value themselves, so the parent has to pass the new
 * one back.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { useTextAlign } from '@/components/hooks/useTextAlign';
import { Icon } from '@/components/ui/Icon';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { Switch } from '@/components/ui/Switch';
import { Touchable } from '@/components/ui/Touchable';
import { VLKText } from '@/components/ui/VLKText';
import { buildStyles } from './styles';
import { PreferenceItemType, type PreferenceRow } from './types';

/**
 * Counted in characters: a text of 40 keeps the normal size, and one of 41 gets the smaller font.
 */
const LONG_VALUE_LENGTH = 40;

type Props = Omit<PreferenceRow, 'key'> & {
  /** The row's position in its group. */
  index: number;
};

/** A settings row: a title, and a value or a control. */
export const PreferenceItem = memo(function PreferenceItem(props: Props) {
  const { type, title, index, onPress, testID, titleTestID } = props;
  const styles = buildStyles(useRealm().theme);
  // The capital letter matters, because JSX would take a lowercase name for a built-in element.
  const Control = controls[type];
  const content = (
    <>
      <VLKText numberOfLines={1} style={styles.title} testID={titleTestID}>
        {title}
      </VLKText>
      <Control {...props} />
    </>
  );

  return (
    <>
      {index > 0 && <View style={styles.separator} />}
      {/* A disabled touchable would hide the row's own control from screen readers. */}
      {type === PreferenceItemType.BUTTON ? (
        <Touchable
          onPress={() => onPress?.()}
          accessibilityRole="button"
          style={styles.row}
          testID={testID}
        >
          {content}
        </Touchable>
      ) : (
        <View style={styles.row} testID={testID}>
          {content}
        </View>
      )}
    </>
  );
});

/**
 * Can stand below `PreferenceItem` because it is read only when a row renders. A new row type
 * needs an entry here.
 */
const controls = {
  [PreferenceItemType.BUTTON]: ButtonValue,
  [PreferenceItemType.RADIO]: Segments,
  [PreferenceItemType.SWITCH]: RowSwitch,
  [PreferenceItemType.TEXT]: TextValue,
};

/**
 * A boolean, empty or missing value leaves just the arrow.
 */
function ButtonValue({ value, testID }: Props) {
  const styles = buildStyles(useRealm().theme);
  const textAlign = useTextAlign('RIGHT');
  return (
    <>
      {typeof value === 'string' && value !== '' && (
        <VLKText numberOfLines={1} style={[styles.value, { textAlign }]} testID={`${testID}_LABEL`}>
          {value}
        </VLKText>
      )}
      <Icon icon="ArrowRight" fill={StyleMetrics.GREY_COLOR} style={styles.arrow} />
    </>
  );
}

/**
 * The selection is compared by label, but a press reports the id. With the option `metric`
 * labelled 'Metric', `value` must be 'Metric' while the callback receives 'metric'. Labels must
 * therefore be unique within a row.
 */
function Segments({ title, value, options = [], onValueChange, testID }: Props) {
  const styles = buildStyles(useRealm().theme);
  if (options.length === 0) return null;
  return (
    <View role="radiogroup" aria-label={title} style={styles.segments}>
      {options.map(({ id, label }, index) => (
        <Touchable
          key={id}
          onPress={() => onValueChange?.(id)}
          accessibilityRole="radio"
          aria-checked={label === value}
          style={[
            styles.segment,
            index > 0 && styles.laterSegment,
            label === value && styles.selectedSegment,
          ]}
        >
          <VLKText style={styles.segmentText} testID={`${testID}_LABEL`}>
            {label}
          </VLKText>
        </Touchable>
      ))}
    </View>
  );
}

/**
 * A missing value counts as off.
 */
function RowSwitch({ title, value, onValueChange, testID }: Props) {
  return (
    <Switch
      id={testID}
      value={Boolean(value)}
      onChange={(_, isOn) => onValueChange?.(isOn)}
      offColor={StyleMetrics.MEDIUM_GREY_COLOR}
      label={title}
      testID={`${testID}_SWITCH`}
    />
  );
}

/**
 * An empty, missing or `false` value draws nothing beside the title.
 */
function TextValue({ value, testID }: Props) {
  const styles = buildStyles(useRealm().theme);
  const textAlign = useTextAlign('RIGHT');
  if (!value) return null;
  const text = String(value);
  return (
    <VLKText
      selectable
      numberOfLines={3}
      style={[styles.value, text.length > LONG_VALUE_LENGTH && styles.longValue, { textAlign }]}
      testID={`${testID}_LABEL`}
    >
      {text}
    </VLKText>
  );
}
