import type { ConsentPromptField } from '@/api/authentication';
import { CONSENT_POPUP_OPTIONS } from '@/auth/consentPopUp';
import { Screens } from '@/config/screens';
import { coreNavigate } from '@/navigation/navigate';
import type { ConsentValue } from '@/store/authentication/types';

export function showConsentPopUp(
  fields: ConsentPromptField[],
  onSubmit: (values: ConsentValue[]) => void,
) {
  coreNavigate({
    componentId: '',
    screen: Screens.CONSENT_POPUP,
    type: 'modal',
    passProps: { fields, onSubmit },
    options: CONSENT_POPUP_OPTIONS,
  });
}
