import type { RegistrationRequest } from '@/api/authentication';
import { sanitizeObject } from '@/services/utilities';
import type { RootState } from '@/store';
import { AuthenticationFieldNameEnum as Field, Flows } from '@/store/authentication/enumerations';
import { AuthenticationSelectors } from '@/store/authentication/selectors';

/** Empty fields are omitted from the request. */
export function buildRegistrationRequest(state: RootState): RegistrationRequest {
  const flow = [state, Flows.REGISTER] as const;
  const value = (name: Field) => AuthenticationSelectors.getFieldValue(...flow, name);

  const email = value(Field.EMAIL);
  const secret = value(Field.PASSWORD);
  if (!email || !secret) throw new Error('Invalid register body');

  const address = sanitizeObject({
    countryCode: value(Field.ADDRESS_COUNTRY),
    administrativeLevel1: value(Field.ADDRESS_STATE),
    line1: value(Field.ADDRESS_LINE_1),
    postalCode: value(Field.ADDRESS_POST_CODE),
  });
  const optional = sanitizeObject({
    meta_fields: sanitizeObject({
      fullName: value(Field.FULL_NAME),
      firstName: value(Field.FIRST_NAME),
      lastName: value(Field.LAST_NAME),
      phoneNumber: AuthenticationSelectors.getPhoneNumber(...flow),
      birthDate: value(Field.BIRTH_DATE),
      gender: AuthenticationSelectors.getGender(...flow),
      address,
    }),
    partitionData: AuthenticationSelectors.getAllSelectedPartitions(...flow),
    consentAnswers: AuthenticationSelectors.getConsentAnswers(state),
  });
  return { email, secret, ...optional };
}
