import { useState } from 'react';
import { Keyboard, Pressable } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { Button } from '@/components/ui/Button';
import { ButtonRow } from '@/components/ui/ButtonRow';
import { VLKTextInput } from '@/components/ui/VLKTextInput';
import { getLabel } from '@/services/translations';
import { ActionSheetHeader } from './ActionSheetHeader';
import { buildStyles } from './styles';
import { useSaveSuccess } from './useSaveSuccess';

interface Props {
  title: string;
  back?: () => void;
  /** The current value. */
  input?: string;
  maxLength?: number;
  buttonText?: string;
  /** The text is being saved. */
  isLoading: boolean;
  /** The reason why saving failed. */
  error?: unknown;
  onButtonPress: (text: string) => void;
  /** Closes the sheet after saving when there is no `back`. */
  dismiss?: () => void;
}

/** A text field with a save button, which closes shortly after a successful save. */
export function ActionSheetTextInput({
  title,
  back,
  input = '',
  maxLength,
  buttonText = getLabel('save'),
  isLoading,
  error,
  onButtonPress,
  dismiss,
}: Props) {
  const styles = buildStyles(useRealm().theme);
  const [textInput, setTextInput] = useState(input);
  const success = useSaveSuccess({ isLoading, error }, () => {
    Keyboard.dismiss();
    (back ?? dismiss)?.();
  });
  const canSave = textInput !== '' && textInput !== input && !success;
  const save = () => canSave && !isLoading && onButtonPress(textInput);

  return (
    // This Pressable swallows taps between the controls, which would close the sheet.
    <Pressable accessible={false} tabIndex={-1}>
      <ActionSheetHeader title={title} back={back} />
      <VLKTextInput
        accessibilityLabel={title}
        value={textInput}
        onChangeText={setTextInput}
        onSubmitEditing={save}
        returnKeyType="done"
        maxLength={maxLength}
        autoFocus
        showClearButton
        showLetterCount
        style={styles.input}
      />
      <ButtonRow style={styles.buttons}>
        <Button
          primary
          fullWidth
          text={buttonText}
          loading={isLoading}
          submitState={{ submitted: success, icon: 'Tick' }}
          disabled={!canSave && !success}
          onPress={save}
        />
      </ButtonRow>
    </Pressable>
  );
}
