import { memo, useState } from 'react';
import {
  DateField,
  getFieldError,
  parseOptions,
  SelectField,
  showOptionSheet,
} from '@/components/forms/fields';
import { getLabel, getServerLabel } from '@/services/translations';
import { AuthenticationSelectors } from '@/store/authentication/selectors';
import type { DropdownOption } from '@/store/authentication/types';
import { useAppSelector } from '@/store/hooks';
import type { FormField } from '@/store/legacyForm/types';
import { TextField } from './TextField';
import type { FieldProps } from './types';

/** A value from a sheet can only be missing. */
const getRequiredError = (field: FormField, value: string) =>
  field.error && !value
    ? getFieldError(field.isRequiredMessageLabel ?? 'isRequired', field)
    : undefined;

export const DatePicker = memo(function DatePicker({ config, value, onChange }: FieldProps) {
  return (
    <DateField
      label={getServerLabel(config.fieldLabel)}
      value={value}
      error={getRequiredError(config, value)}
      onChange={date => onChange(date, config.fieldName)}
      fieldTestID={config.testID}
    />
  );
});

interface DropDownProps extends FieldProps {
  options: DropdownOption[];
  testID?: string;
}

function DropDown({ config, value, options, onChange, testID = config.testID }: DropDownProps) {
  const title = getServerLabel(config.fieldLabel);
  const showOptions = () =>
    showOptionSheet({
      title,
      options,
      value,
      onChange: option => onChange(option.value, config.fieldName),
    });
  return (
    <SelectField
      label={title}
      text={options.find(option => option.value === value)?.label}
      error={getRequiredError(config, value)}
      onPress={showOptions}
      testID={testID}
    />
  );
}

export const CountryDropDown = memo(function CountryDropDown(props: FieldProps) {
  const countries = useAppSelector(AuthenticationSelectors.getCountryList);
  const options = countries.map(({ name, iso3166alpha2 }) => ({
    label: name,
    value: iso3166alpha2,
  }));
  return <DropDown {...props} options={options} />;
});

export const StateDropDown = memo(function StateDropDown(props: FieldProps) {
  const states = props.config.acceptableValues ?? [];
  const options = states.map(({ displayName, value }) => ({ label: displayName, value }));
  return <DropDown {...props} options={options} />;
});

const OTHER = 'other';

/** The gender field. "Other" adds a text input, whose text is stored in place of the option. */
export const DropDownWithCustomOption = memo(function DropDownWithCustomOption({
  config,
  value,
  onChange,
}: FieldProps) {
  const options = parseOptions(getLabel('genderOptions'));
  // This is state, so that the input stays when its text happens to equal an option.
  const [customText, setCustomText] = useState(() => {
    if (value === OTHER) return '';
    return !value || options.some(option => option.value === value) ? undefined : value;
  });

  return (
    <>
      <DropDown
        config={config}
        options={options}
        value={customText === undefined ? value : OTHER}
        onChange={(choice, fieldName) => {
          setCustomText(choice === OTHER ? '' : undefined);
          onChange(choice, fieldName);
        }}
        testID={`${config.testID}_OPTIONS`}
      />
      {customText !== undefined && (
        <TextField
          config={config}
          value={customText}
          onChange={(text, fieldName) => {
            setCustomText(text);
            onChange(text || OTHER, fieldName);
          }}
        />
      )}
    </>
  );
});
