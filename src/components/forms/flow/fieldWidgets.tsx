// Binds the shared widgets to the fields of a flow.
import { memo } from 'react';
import type { KeyboardTypeOptions } from 'react-native';
import { TestIDs } from '@/config/testIDs';
import { getLabel, getServerLabel } from '@/services/translations';
import {
  type AuthenticationFieldNameEnum,
  ValidationTriggerType,
} from '@/store/authentication/enumerations';
import type { AuthenticationField } from '@/store/authentication/types';
import {
  DateField,
  getCallingCodeText,
  getFieldError,
  PhoneRow,
  SelectField,
  showOptionSheet,
  TextInputField,
} from '../fields';

const { INACTIVE, ON_CHANGE } = ValidationTriggerType;

/**
 * The widgets leave `trigger` out for ordinary edits and pass it when a field is cleared.
 */
export type OnFieldChange = (
  fieldName: AuthenticationFieldNameEnum,
  value: string,
  trigger?: ValidationTriggerType,
) => void;

interface Props {
  field: AuthenticationField;
  onChange: OnFieldChange;
}

/**
 * The words of a name run together: `phoneNumber` ends in `_PHONENUMBER`.
 */
export const getAuthenticationFieldTestID = (fieldName: string) =>
  `${TestIDs.FORM_PREFIX}_${fieldName.toUpperCase()}`;

/**
 * Returns an error text only when the field has an error and an active trigger. The field's own
 * message comes first, then its label for a wrong or a missing value, then the general key. An
 * empty field with neither message nor label thus gets 'isRequired', and a filled one 'isInvalid'.
 * `??` skips null and undefined but not an empty string.
 */
function getVisibleError({ error, validationTrigger, ...field }: AuthenticationField) {
  if (!error || !validationTrigger || validationTrigger === INACTIVE) return undefined;
  const defaultKey = field.value ? field.invalidMessageLabel : field.isRequiredMessageLabel;
  const key = field.errorMessage ?? defaultKey ?? (field.value ? 'isInvalid' : 'isRequired');
  return getFieldError(key, field, field.validationRules);
}

const getCommonProps = ({ field, onChange }: Props) => ({
  label: getServerLabel(field.fieldLabel),
  error: getVisibleError(field),
  // INACTIVE is the trigger for which `getVisibleError` stays silent, so that emptying a field on
  // purpose need not report it as missing.
  onClear: () => onChange(field.fieldName, '', INACTIVE),
});

/**
 * Keyed by field type, whereas `KEYBOARDS` below is keyed by field name.
 */
const INPUT_TYPES: Record<string, 'email' | 'password'> = { EMAIL: 'email', PASSWORD: 'password' };
const KEYBOARDS: Record<string, KeyboardTypeOptions> = {
  email: 'email-address',
  phoneNumber: 'phone-pad',
};

/**
 * `memo` compares the props by identity, so typing in one field spares the others only while their
 * field objects stay the same and `onChange` is stable.
 */
export const TextField = memo(function TextField(props: Props) {
  const { fieldName, fieldType, fieldLabel, value, validationTrigger } = props.field;
  return (
    <TextInputField
      {...getCommonProps(props)}
      name={fieldName}
      value={value}
      onChangeText={text => props.onChange(fieldName, text)}
      type={INPUT_TYPES[fieldType]}
      keyboardType={KEYBOARDS[fieldName] ?? 'default'}
      isNewPassword={fieldLabel === 'createPassword'}
      hideErrorWhileEditing={validationTrigger === ON_CHANGE}
      testID={getAuthenticationFieldTestID(fieldName)}
    />
  );
});

interface DropDownProps extends Props {
  showClearButton?: boolean;
  actionSheetTitle?: string;
  /** Replaces the label of the chosen option. */
  displayedLabel?: string;
}

export const DropDown = memo(function DropDown(props: DropDownProps) {
  const { fieldName, value, dropdownOptions: options = [] } = props.field;
  const { label, error, onClear } = getCommonProps(props);
  const chosen = options.find(option => option.value === value);
  // A value that is not among the options gives an empty text, while no value at all gives
  // undefined further down. The widget can tell the two apart.
  const text = chosen ? (props.displayedLabel ?? chosen.label) : '';
  return (
    <SelectField
      label={label}
      error={error}
      text={value ? text : undefined}
      onPress={() =>
        showOptionSheet({
          title: props.actionSheetTitle ?? label,
          options,
          value,
          // The label is not stored; it is looked up again from the options on the next render.
          onChange: option => props.onChange(fieldName, option.value),
        })
      }
      onClear={props.showClearButton ? onClear : undefined}
      isCompact={!props.showClearButton}
      testID={getAuthenticationFieldTestID(fieldName)}
    />
  );
});

/**
 * Joins two fields of the flow in one row. Both report through the same `onChange`, each under its
 * own name. The code has no clear button, which also makes it compact, and it shows the calling
 * code in place of the option's label.
 */
export const PhoneNumberField = ({
  codeField,
  ...props
}: Props & { codeField?: AuthenticationField }) => (
  <PhoneRow
    code={
      codeField && (
        <DropDown
          field={codeField}
          onChange={props.onChange}
          actionSheetTitle={getLabel('countryCode')}
          displayedLabel={getCallingCodeText(codeField.value)}
        />
      )
    }
  >
    <TextField {...props} />
  </PhoneRow>
);

/**
 * The date travels as a string, like the other values of a flow. Clearing goes through the common
 * `onClear`, not through the handler here.
 */
export const DatePicker = memo(function DatePicker(props: Props) {
  const { fieldName, value } = props.field;
  return (
    <DateField
      {...getCommonProps(props)}
      value={value}
      onChange={date => props.onChange(fieldName, date)}
      fieldTestID={getAuthenticationFieldTestID(fieldName)}
    />
  );
});
