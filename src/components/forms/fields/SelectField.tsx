/*
 * Renders a pressable box that shows a choice or, without one, the field's label, with an error
 * line below. It holds no value itself: `onPress` lets the parent open a sheet, and the new choice
 * comes back as `text`. Whether there is a choice also decides what stands at the end of the box,
 * a clear button or an arrow.
 */
import { Keyboard, View } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { useTextAlign } from '@/components/hooks/useTextAlign';
import { Icon } from '@/components/ui/Icon';
import { Touchable } from '@/components/ui/Touchable';
import { VLKText } from '@/components/ui/VLKText';
import { useFirstError } from './firstError';
import { InputClear } from './InputClear';
import { InputDefaultLabel } from './InputDefaultLabel';
import { type FieldError, InputError } from './InputError';
import { buildTextStyles, styles } from './styles';

export interface SelectFieldProps {
  label: string;
  /** The current choice. Without one, the box shows the label. */
  text?: string;
  onPress: () => void;
  error?: FieldError;
  /** Adds a clear button. */
  onClear?: () => void;
  /** Leaves out the arrow, for a narrow box. */
  isCompact?: boolean;
  testID?: string;
  textTestID?: string;
  /** The prefix of the label's and the clear button's test ids; `testID` by default. */
  fieldTestID?: string;
}

/** A box that opens a sheet to choose its value. */
export function SelectField({ label, text, error, testID, ...props }: SelectFieldProps) {
  const textStyles = buildTextStyles(useRealm().theme);
  const textAlign = useTextAlign('LEFT');
  // The caption adds "_LABEL" to this prefix and the clear button "_CLEAR".
  const { fieldTestID = testID } = props;
  // Without a choice there is nothing to clear, so the handler is dropped, and with it the button
  // and the space kept for it. The test is against undefined, so an empty string still counts as a
  // choice.
  const onClear = text === undefined ? undefined : props.onClear;
  const field = useFirstError(Boolean(error));

  // The clear button is a sibling of the box and not its child, so that clearing is a press target
  // of its own. `InputError` stays mounted without an error, which lets it shrink away after the
  // last message.
  return (
    <View ref={field} style={styles.field}>
      <View>
        <Touchable
          onPress={() => {
            // Closes the keyboard of a text field that was being edited before the sheet opens.
            Keyboard.dismiss();
            props.onPress();
          }}
          accessibilityRole="button"
          accessibilityLabel={text ? `${label}: ${text}` : label}
          style={[styles.box, error && styles.invalid, onClear && styles.withClearButton]}
          testID={testID}
        >
          <View style={styles.fill}>
            {text === undefined ? (
              <InputDefaultLabel label={label} fieldTestID={fieldTestID} />
            ) : (
              <VLKText
                numberOfLines={1}
                style={[textStyles.value, { textAlign }]}
                testID={props.textTestID}
              >
                {text}
              </VLKText>
            )}
          </View>
          {!onClear && !props.isCompact && (
            <Icon icon="ArrowDown" width={16} height={16} style={styles.arrow} />
          )}
        </Touchable>
        {onClear && <InputClear label={label} fieldTestID={fieldTestID} onPress={onClear} />}
      </View>
      <InputError {...error} />
    </View>
  );
}
