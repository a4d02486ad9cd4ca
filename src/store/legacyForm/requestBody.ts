/*
 * Turns the stored form into the body of a sign-in, reset or registration request. The fields are
 * read in section order, filtered by isSent and written one by one to a path that depends on the
 * realm, the field's group and the partitions. Consent answers are added last.
 */
import type { Country } from '@/api/authentication';
import { getRealmConfig } from '@/config/build';
import type { ConsentValue } from '@/store/authentication/types';
import { formatPhoneNumber, hasPhoneNumber } from './phoneNumber';
import type { FormField, FormRequestBody, FormState } from './types';

type Body = Record<string, unknown>;

/**
 * A required field is sent even when empty. An optional phone value such as "+49 " counts as
 * empty, since nothing follows the calling code.
 */
function isSent({ fieldName, required, value = '' }: FormField) {
  if (fieldName === 'confirmPassword') return false;
  if (required) return true;
  return fieldName === 'phoneNumber' ? hasPhoneNumber(String(value)) : value.length > 0;
}

/** Returns a copy of the body with the value set at the path. */
function setIn(body: Body, [key, ...rest]: string[], value: unknown): Body {
  if (key === undefined) return body;
  // Object turns a missing level into an empty object, so the path is created on the way. Setting
  // a.c to 2 in {a: {b: 1}} gives {a: {b: 1, c: 2}}.
  return { ...body, [key]: rest.length > 0 ? setIn(Object(body[key]), rest, value) : value };
}

export function getRequestBody(
  form: Pick<FormState, 'sections' | 'fields' | 'partitions'>,
  countries: Country[],
  isRegister: boolean,
  consentData?: ConsentValue[],
): FormRequestBody {
  const { sendsFlatProfile } = getRealmConfig();
  const usesMetaFields = isRegister && !sendsFlatProfile;
  const countryKey = sendsFlatProfile ? 'country' : 'countryCode';
  // A name without a field is skipped.
  const fields = (form.sections ?? []).flat().flatMap(name => form.fields[name] ?? []);
  const sentFields = fields.filter(isSent);

  let body: Body = {};
  for (const { fieldName, group, isMetaField, value } of sentFields) {
    const key = fieldName === 'address' ? countryKey : fieldName;
    // The country of a registration thus ends up in meta_fields.address.countryCode, or in
    // address.country with a flat profile.
    const path = group ? [group, key] : [key];
    if (isMetaField && usesMetaFields) {
      // Meta fields carry the number without blanks, so "+49 170 12" is sent as "+4917012".
      const metaValue = fieldName === 'phoneNumber' ? formatPhoneNumber(String(value)) : value;
      body = setIn(body, ['meta_fields', ...path], metaValue);
    } else {
      const isPartition = !group && form.partitions?.includes(fieldName);
      body = setIn(body, isPartition ? ['partitionData', key] : path, value);
    }
  }

  const onlyCountry = countries.length === 1 ? countries[0] : undefined;
  const hasAddress = sentFields.some(({ fieldName }) => fieldName === 'address');
  // This replaces the whole address object, so the country's ISO code takes the place of what the
  // loop wrote there.
  if (usesMetaFields && hasAddress && onlyCountry?.addressRequiredFields.length === 0) {
    body = setIn(body, ['meta_fields', 'address'], { countryCode: onlyCountry.iso3166alpha2 });
  }

  if (isRegister && consentData) {
    body.consentAnswers = consentData.map(({ value, fieldName }) => ({
      answer: value,
      promptField: fieldName,
    }));
  }
  return body;
}
