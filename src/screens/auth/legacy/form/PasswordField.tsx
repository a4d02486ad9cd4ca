/*
 * Wraps the text field for passwords and adds a list of requirements beneath it during
 * registration. Focus and blur events from the field switch the list on and off.
 */
import { memo, useState } from 'react';
import { View } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { useTextAlign } from '@/components/hooks/useTextAlign';
import { VLKText } from '@/components/ui/VLKText';
import { getLabel } from '@/services/translations';
import { buildTextStyles, styles } from './styles';
import { TextField } from './TextField';
import type { FieldProps } from './types';

/** A new password lists its requirements while it has the focus. */
export const PasswordField = memo(function PasswordField({
  isRegister,
  ...props
}: FieldProps & { isRegister: boolean }) {
  // Kept here because the list depends on the focus of this one field.
  const [hasFocus, setHasFocus] = useState(false);
  // The confirmation field repeats the password, so it doesn't repeat the rules. At login there is
  // nothing to choose, and no rules show.
  const hasRequirements = isRegister && props.config.fieldName !== 'confirmPassword';
  return (
    <TextField
      {...props}
      isNewPassword={isRegister}
      onFocus={() => setHasFocus(true)}
      onBlur={() => setHasFocus(false)}
    >
      {hasRequirements && hasFocus && <Requirements />}
    </TextField>
  );
});

const Requirements = memo(function Requirements() {
  const textStyles = buildTextStyles(useRealm().theme);
  const textAlign = useTextAlign('LEFT');
  // The translation holds one rule per line. The lines serve as React keys, so each rule's text
  // has to be unique.
  const rules = getLabel('passwordRequirementRules').split('\n');
  // The polite live region lets a screen reader announce the rules without interrupting.
  return (
    <View style={styles.requirements} aria-live="polite">
      {rules.map(rule => (
        <VLKText key={rule} style={[textStyles.requirement, { textAlign }]}>
          {rule.trim().toUpperCase()}
        </VLKText>
      ))}
    </View>
  );
});
