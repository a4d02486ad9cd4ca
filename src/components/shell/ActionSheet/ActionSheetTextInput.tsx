import { useEffect, useRef, useState } from 'react';
import { Keyboard, Pressable } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { useStableCallback } from '@/components/hooks/useStableCallback';
import { Button } from '@/components/ui/Button';
import { ButtonRow } from '@/components/ui/ButtonRow';
import { VLKTextInput } from '@/components/ui/VLKTextInput';
import { getLabel } from '@/services/translations';
import { ActionSheetHeader } from './ActionSheetHeader';
import { buildStyles } from './styles';

interface Props {
  title: string;
  back?: () => void;
  /** The text as it is now. */
  input?: string;
  maxLength?: number;
  buttonText?: string;
  /** The text is being saved. */
  isLoading: boolean;
  /** Why it could not be. */
  error?: unknown;
  onButtonPress: (text: string) => void;
  /** Closes the sheet, where there is nothing to go back to. */
  dismiss?: () => void;
}

/** Asks for a text, and leaves a moment after it has been saved. */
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
  const success = useSaved({ isLoading, error }, () => {
    Keyboard.dismiss();
    (back ?? dismiss)?.();
  });
  const canSave = textInput !== '' && textInput !== input && !success;

  return (
    // Takes the taps beside the controls, which would close the sheet.
    <Pressable accessible={false} focusable={false}>
      <ActionSheetHeader title={title} back={back} />
      <VLKTextInput
        value={textInput}
        onChangeText={setTextInput}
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
          onPress={() => canSave && onButtonPress(textInput)}
        />
      </ButtonRow>
    </Pressable>
  );
}

/** True once a request has ended well. `leave` is called after a look at that. */
function useSaved({ isLoading, error }: Pick<Props, 'isLoading' | 'error'>, leave: () => void) {
  const [success, setSuccess] = useState(false);
  const wasLoading = useRef(isLoading);
  const onLeave = useStableCallback(leave);

  useEffect(() => {
    const hasEnded = wasLoading.current && !isLoading;
    wasLoading.current = isLoading;
    if (hasEnded && !error) setSuccess(true);
  }, [isLoading, error]);

  useEffect(() => {
    if (!success) return;
    const timer = setTimeout(onLeave, 1000);
    return () => clearTimeout(timer);
  }, [success, onLeave]);
  return success;
}
