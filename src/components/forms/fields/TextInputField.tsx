/*
 * Renders a controlled text input with its caption, clear button and error line. The text belongs
 * to the parent, while focus and the caption's opacity are local state. Inside a `FieldGroup`, the
 * group's props make the return key move on to the next input; outside one, they are undefined and
 * the input works alone. Error, focus and value together choose the box's styles on each render.
 */
import { type ReactNode, useRef, useState } from 'react';
import { Animated, type KeyboardTypeOptions, TextInput, View } from 'react-native';
import { useLayout } from '@/components/contexts/LayoutContext';
import { useRealm } from '@/components/contexts/RealmContext';
import { useKeepRoot } from '@/components/hooks/useKeepRoot';
import { nativeDriver } from '@/components/ui/animation/nativeDriver';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { MAX_FONT_SCALE } from '@/config/maxFontScale';
import { getAutofillHint } from './autofill';
import { useFieldGroup } from './FieldGroup';
import { useFirstError } from './firstError';
import { InputClear } from './InputClear';
import { InputDefaultLabel } from './InputDefaultLabel';
import { type FieldError, InputError } from './InputError';
import { buildTextStyles, styles } from './styles';

/**
 * Error display, label fading and clearing are off unless the parent asks for them.
 */
interface Props {
  /** The field's name in its `FieldGroup`, which also selects the autofill hint. */
  name: string;
  label: string;
  value: string;
  onChangeText: (text: string) => void;
  /** E-mail addresses and passwords are not capitalised, and passwords are hidden. */
  type?: 'text' | 'email' | 'password';
  /**
   * Takes precedence over the e-mail keyboard that `type` would choose.
   */
  keyboardType?: KeyboardTypeOptions;
  /** Lets password managers suggest a password instead of filling one in. */
  isNewPassword?: boolean;
  error?: FieldError;
  hideErrorWhileEditing?: boolean;
  fadeLabelOnFocus?: boolean;
  /** Adds a clear button. */
  onClear?: () => void;
  onFocus?: () => void;
  onBlur?: () => void;
  testID?: string;
  /** Rendered between the box and the error line. */
  children?: ReactNode;
}

/**
 * The remaining props stay together in `props`, so each is read where it is used.
 */
export function TextInputField({ name, label, value, type = 'text', testID, ...props }: Props) {
  const textStyles = buildTextStyles(useRealm().theme);
  const { languageAlignment, isRTL } = useLayout();
  const [isEditing, setIsEditing] = useState(false);
  // The lazy initialiser creates one animated value per field, which outlives the caption when
  // text hides it.
  const [labelOpacity] = useState(() => new Animated.Value(1));
  const groupProps = useFieldGroup(name);
  // Any text counts here, even blanks, and emptying the field ends the hold.
  useKeepRoot(value !== '');
  // A hidden error is treated as no error at all: the border, `aria-invalid`, the error line and
  // `useFirstError` all use this variable. It returns on blur if the parent still passes it.
  const error = isEditing && props.hideErrorWhileEditing ? undefined : props.error;
  // An empty field has no clear button, even when the parent passes a handler.
  const onClear = value ? props.onClear : undefined;
  const input = useRef<TextInput>(null);
  // The ref on the outer view marks the whole field, so focusing needs a callback that reaches the
  // input inside it.
  const field = useFirstError(Boolean(error), () => input.current?.focus());

  // Focus fades the caption to 0 and blur brings it back to 1 in 200 ms. The caption is rendered
  // just for an empty value, so the fade shows while nothing has been typed.
  const changeFocus = (hasFocus: boolean) => {
    setIsEditing(hasFocus);
    if (props.fadeLabelOnFocus) {
      const toValue = hasFocus ? 0 : 1;
      Animated.timing(labelOpacity, {
        toValue,
        duration: 200,
        useNativeDriver: nativeDriver,
      }).start();
    }
    // Picks one of the two optional handlers and calls it if the parent passed it.
    (hasFocus ? props.onFocus : props.onBlur)?.();
  };

  return (
    <View ref={field} style={styles.field}>
      <View
        style={[
          styles.box,
          isEditing && styles.focused,
          error && styles.invalid,
          onClear && styles.withClearButton,
        ]}
      >
        {!value && (
          <Animated.View style={[styles.caption, { opacity: labelOpacity }]}>
            <InputDefaultLabel label={label} fieldTestID={testID} />
          </Animated.View>
        )}
        <TextInput
          {...groupProps}
          ref={node => {
            // This `ref` replaces the one spread from `groupProps`, so it must pass the node on,
            // or the group could not focus this input. On unmount the node is null, which removes
            // the input from the group.
            input.current = node;
            groupProps?.ref(node);
          }}
          value={value}
          // Keyboard suggestions and pasted addresses often end with a blank.
          onChangeText={text => props.onChangeText(type === 'email' ? text.trim() : text)}
          onFocus={() => changeFocus(true)}
          onBlur={() => changeFocus(false)}
          autoCapitalize={type === 'text' ? 'words' : 'none'}
          autoComplete={getAutofillHint(name, props.isNewPassword ?? false)}
          autoCorrect={false}
          keyboardAppearance="dark"
          keyboardType={props.keyboardType ?? (type === 'email' ? 'email-address' : 'default')}
          maxFontSizeMultiplier={MAX_FONT_SCALE}
          secureTextEntry={type === 'password'}
          underlineColorAndroid="transparent"
          // The clear button takes the touches at the end of the box.
          hitSlop={{ ...StyleMetrics.HIT_SLOP_BIG, [isRTL ? 'left' : 'right']: 0 }}
          aria-label={label}
          aria-invalid={Boolean(error)}
          style={[styles.input, textStyles.value, { textAlign: languageAlignment }]}
          testID={testID}
        />
        {onClear && <InputClear label={label} fieldTestID={testID} onPress={onClear} />}
      </View>
      {props.children}
      <InputError {...error} />
    </View>
  );
}
