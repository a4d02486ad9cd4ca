/*
 * Renders the fields of one form section and chooses a widget for each from its type, name and
 * acceptable values. Values come in from the parent and changes go back through onChange, so
 * nothing is kept here. Text inputs are also registered with a field group, which ties the return
 * key to onSubmit.
 */
import { memo } from 'react';
import { FieldGroup } from '@/components/forms/fields';
import { PartitionOptions, PartitionScrollView } from '@/components/forms/PartitionSelect';
import { STATE_FIELD } from '@/store/legacyForm/addressFields';
import { SIGN_UP_PARTITION } from '@/store/legacyForm/prepareForm';
import { FieldTypes, type FormField } from '@/store/legacyForm/types';
import { PasswordField } from './PasswordField';
import { PhoneNumberField } from './PhoneNumberField';
import {
  CountryDropDown,
  DatePicker,
  DropDownWithCustomOption,
  StateDropDown,
} from './selectFields';
import { TextField } from './TextField';
import type { FieldProps, FieldValues, LoadedForm } from './types';

/**
 * The order of the checks matters: a password, date or gender type wins over the field's name, and
 * whatever matches no case becomes a text input.
 */
function getWidget({ fieldName, fieldType, acceptableValues }: FormField) {
  if (fieldType === FieldTypes.PASSWORD) return 'password';
  if (fieldType === FieldTypes.DATE) return 'date';
  if (fieldType === FieldTypes.GENDER) return 'gender';
  // Recognized by name, so the type plays no part unless a case above has matched.
  if (fieldName === 'phoneNumber') return 'phone';
  // Needs both the type and the name. Other address fields go on to the checks below.
  if (fieldType === FieldTypes.ADDRESS && fieldName === 'address') return 'country';
  // A country without a list of states gets a text input, because an empty sheet is a dead end.
  if (fieldName === STATE_FIELD && acceptableValues?.length) return 'state';
  return fieldType === FieldTypes.PARTITION ? 'partition' : 'text';
}

/**
 * Gender is included because its drop-down allows a custom option, which is typed in.
 */
const hasTextInput = (field: FormField) =>
  ['password', 'gender', 'phone', 'text'].includes(getWidget(field));

interface Props {
  form: LoadedForm;
  /**
   * Counts from 1.
   */
  currentSection: number;
  fieldValues: FieldValues;
  isRegister: boolean;
  onChange: FieldProps['onChange'];
  /** The return key of the last text input calls it. */
  onSubmit: () => void;
}

/** The fields of the current section. */
export const Form = memo(function Form({ form, fieldValues, onChange, ...props }: Props) {
  // Section 1 reads index 0. A number outside the list gives no fields instead of an error.
  const names = form.sections[props.currentSection - 1] ?? [];
  // A name without a field config yields an empty list, which flatMap drops.
  const fields = names.flatMap(name => form.fields[name] ?? []);

  function renderField(config: FormField) {
    const key = config.fieldName;
    const value = fieldValues[key];
    // Widgets expect text, so a missing value becomes an empty string. The raw value is kept apart
    // for the partition case, since String would join ['a', 'b'] into 'a,b'.
    const field = { config, value: String(value ?? ''), onChange };
    switch (getWidget(config)) {
      case 'password':
        return <PasswordField key={key} {...field} isRegister={props.isRegister} />;
      case 'date':
        return <DatePicker key={key} {...field} />;
      case 'gender':
        return <DropDownWithCustomOption key={key} {...field} />;
      case 'phone':
        return <PhoneNumberField key={key} {...field} />;
      case 'country':
        return <CountryDropDown key={key} {...field} />;
      case 'state':
        return <StateDropDown key={key} {...field} />;
      case 'partition': {
        // Until something is chosen the value may not be a list, and then no option is passed as
        // selected.
        const chosen = Array.isArray(value) ? value : undefined;
        return (
          <PartitionScrollView key={key} name={SIGN_UP_PARTITION}>
            <PartitionOptions name={SIGN_UP_PARTITION} value={chosen} onChange={onChange} />
          </PartitionScrollView>
        );
      }
      case 'text':
        return <TextField key={key} {...field} />;
    }
  }

  // The group gets the names in display order without dates, countries, states and partitions,
  // which open no keyboard. A section with a name, a date and an email thus goes from name to
  // email.
  return (
    <FieldGroup
      names={fields.filter(hasTextInput).map(field => field.fieldName)}
      onSubmit={props.onSubmit}
    >
      {fields.map(renderField)}
    </FieldGroup>
  );
});
