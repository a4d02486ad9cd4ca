/*
 * Opens the consent pop-up with the fields to ask about and hands it the callback for the
 * submitted values.
 */
import type { ConsentPromptField } from '@/api/authentication';
import { openConsentPopUp } from '@/auth/openConsentPopUp';
import { Screens } from '@/config/screens';
import type { ConsentValue } from '@/store/authentication/types';

export const showConsentPopUp = (
  fields: ConsentPromptField[],
  onSubmit: (values: ConsentValue[]) => void,
) => openConsentPopUp({ screen: Screens.CONSENT_POPUP, passProps: { fields, onSubmit } });
