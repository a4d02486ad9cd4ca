import { type ComponentProps, memo } from 'react';
import type { KeyboardTypeOptions } from 'react-native';
import { getFieldError, TextInputField } from '@/components/forms/fields';
import { getServerLabel } from '@/services/translations';
import { FieldTrigger, FieldTypes, type FormField } from '@/store/legacyForm/types';
import { FormValidation } from '@/store/legacyForm/validation';
import type { FieldProps } from './types';

const KEYBOARDS: Partial<Record<string, KeyboardTypeOptions>> = {
  number: 'numeric',
  phone: 'phone-pad',
};

function getError(field: FormField, value: string) {
  if (!field.error) return undefined;
  const fallback = value
    ? (field.invalidMessageLabel ?? 'isInvalid')
    : (field.isRequiredMessageLabel ?? 'isRequired');
  return getFieldError(field.errorMessage ?? fallback, field, FormValidation.getRuleSet(field));
}

type InputProps = Pick<
  ComponentProps<typeof TextInputField>,
  'keyboardType' | 'isNewPassword' | 'onFocus' | 'onBlur' | 'children'
>;

/** An error found while typing shows when the user leaves; one from a section check, at once. */
export const TextField = memo(function TextField({
  config,
  value,
  onChange,
  ...props
}: FieldProps & InputProps) {
  const { fieldName, fieldType } = config;
  const isText = fieldType !== FieldTypes.EMAIL && fieldType !== FieldTypes.PASSWORD;
  return (
    <TextInputField
      name={fieldName}
      label={getServerLabel(config.fieldLabel)}
      value={value}
      onChangeText={text => onChange(text, fieldName)}
      type={isText ? 'text' : fieldType}
      keyboardType={KEYBOARDS[fieldType]}
      error={getError(config, value)}
      hideErrorWhileEditing={config.trigger !== FieldTrigger.SUBMIT}
      fadeLabelOnFocus
      testID={config.testID}
      {...props}
    />
  );
});
