/*
 * Edits a phone number as two parts, a country code chosen from a sheet and the rest typed as
 * text. The form stores them as one value, which is split for display and joined again on every
 * change. The chosen country lives in the store, with the default country as its fallback.
 */
import { memo } from 'react';
import {
  getCallingCodeText,
  PhoneRow,
  SelectField,
  showOptionSheet,
} from '@/components/forms/fields';
import { useOnMount } from '@/components/hooks/useOnMount';
import { TestIDs } from '@/config/testIDs';
import { getLabel } from '@/services/translations';
import { getPhoneCountryCodeDropdownOptions } from '@/store/authentication/countries';
import { countriesData } from '@/store/authentication/countriesData';
import { AuthenticationSelectors } from '@/store/authentication/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { FormActions } from '@/store/legacyForm/actions';
import { getPartialPhoneNumber, toPhoneValue } from '@/store/legacyForm/phoneNumber';
import { MiscActions } from '@/store/misc/slice';
import { TextField } from './TextField';
import type { FieldProps } from './types';

/**
 * An unknown or missing country gives an empty string, so callers needn't handle undefined.
 */
const getCallingCode = (countryCode = '') => countriesData[countryCode]?.countryCallingCode ?? '';

export const PhoneNumberField = memo(function PhoneNumberField({
  config,
  value,
  onChange,
}: FieldProps) {
  const dispatch = useAppDispatch();
  const defaultCountry = useAppSelector(
    state => AuthenticationSelectors.getState(state).countries.defaultCountry,
  );
  // The user's choice wins. With neither a choice nor a default, the country is undefined and the
  // calling code empty.
  const countryCode =
    useAppSelector(state => state.misc.selectedCountry) ?? defaultCountry?.iso3166alpha2;
  const callingCode = getCallingCode(countryCode);
  // The stored value includes the calling code, while the text input shows the number without it.
  const number = getPartialPhoneNumber(value);
  const { fieldName } = config;

  useOnMount(() => {
    // A field that already has a value keeps it, and without a calling code there would be just a
    // bare plus sign. Otherwise the prefix is stored at once, so a code of '44' starts the field
    // as '+44'.
    if (config.value || !callingCode) return;
    dispatch(FormActions.validateFieldFulfilled({ fieldName, value: `+${callingCode}` }));
  });

  const showCountrySelector = () =>
    showOptionSheet({
      title: getLabel('countryCode'),
      options: getPhoneCountryCodeDropdownOptions(defaultCountry),
      value: countryCode,
      onChange(option) {
        dispatch(MiscActions.update({ key: 'selectedCountry', value: option.value }));
        // Looks up the code of the new option, because callingCode still belongs to the country of
        // this render. The number typed so far is kept.
        onChange(toPhoneValue(getCallingCode(option.value), number), fieldName);
      },
    });

  // The text input reports just its own part, so its handler joins the calling code back on before
  // passing the value up. Without that, typing would drop the code from the stored value.
  return (
    <PhoneRow
      code={
        <SelectField
          isCompact
          label={getLabel('code')}
          text={getCallingCodeText(countryCode)}
          onPress={showCountrySelector}
          testID={TestIDs.FORM_PHONENUMBER_COUNTRY_CODE}
        />
      }
    >
      <TextField
        config={config}
        value={number}
        keyboardType="phone-pad"
        onChange={text => onChange(toPhoneValue(callingCode, text), fieldName)}
      />
    </PhoneRow>
  );
});
