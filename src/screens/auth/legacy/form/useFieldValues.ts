import { useEffect, useRef, useState } from 'react';
import { useStableCallback } from '@/components/hooks/useStableCallback';
import { AuthenticationSelectors } from '@/store/authentication/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { FormActions } from '@/store/legacyForm/actions';
import { getAddressDetails, STATE_FIELD } from '@/store/legacyForm/addressFields';
import type { FieldValue } from '@/store/legacyForm/types';
import type { FieldValues, LoadedForm } from './types';

const cleared = (names: string[]): FieldValues =>
  Object.fromEntries(names.map(name => [name, undefined]));

/** Keeps what the user has entered, and sends every change to the store for validation. */
export function useFieldValues(form: LoadedForm, isStored: boolean) {
  const dispatch = useAppDispatch();
  const countries = useAppSelector(state => AuthenticationSelectors.getState(state).countries);
  const [values, setValues] = useState<FieldValues>({});
  // Autofill changes several fields before the next render.
  const latest = useRef(values);

  const merge = useStableCallback((changes: FieldValues) => {
    latest.current = { ...latest.current, ...changes };
    setValues(latest.current);
  });
  const validate = (fieldName: string) =>
    dispatch(FormActions.validateField({ fieldName, value: latest.current[fieldName] }));

  function addAddressFields() {
    const country = countries.data.find(other => other.iso3166alpha2 === latest.current.address);
    const addressRequiredFields = (country?.addressRequiredFields ?? []).map(field => ({
      ...field,
      value: latest.current[field.fieldName],
    }));
    dispatch(FormActions.addFields({ addressRequiredFields }));
  }

  const setValue = useStableCallback((fieldName: string, value: FieldValue) => {
    const previous = latest.current[fieldName];
    if (previous && previous !== value) {
      const details = getAddressDetails(form.fields).map(field => field.fieldName);
      if (fieldName === 'address') merge(cleared([STATE_FIELD, ...details]));
      if (fieldName === STATE_FIELD) merge(cleared(details));
    }
    if (fieldName === 'secret' && latest.current.confirmPassword !== undefined) {
      merge({ confirmPassword: '' });
      validate('confirmPassword');
    }
    merge({ [fieldName]: value });
    validate(fieldName);
    if (fieldName === 'address') addAddressFields();
  });

  // The user can type before the form is stored, and another screen can replace it in between.
  const storeValues = useStableCallback(() => {
    if (latest.current.address) addAddressFields();
    for (const fieldName of form.sections.flat()) {
      if (latest.current[fieldName] !== undefined) validate(fieldName);
    }
  });
  useEffect(() => {
    if (isStored) storeValues();
  }, [isStored, storeValues]);

  const defaultCountry = countries.defaultCountry?.iso3166alpha2;
  const needsCountry = isStored && form.fields.address?.required && !values.address;
  useEffect(() => {
    if (needsCountry && defaultCountry) setValue('address', defaultCountry);
  }, [needsCountry, defaultCountry, setValue]);

  // The store forgets the passwords too.
  useEffect(() => {
    if (form.submitSuccess) merge(cleared(['secret', 'confirmPassword']));
  }, [form.submitSuccess, merge]);

  return { values, setValue };
}
