import { CONSENT_POPUP_OPTIONS } from '@/auth/consentPopUp';
import { Screens } from '@/config/screens';
import { coreNavigate } from '@/navigation/navigate';
import { getStore } from '@/store';
import { AuthenticationActions } from '@/store/authentication/actions';
import { AuthenticationSelectors } from '@/store/authentication/selectors';

function showConsentPopUp(onSubmit: () => void) {
  coreNavigate({
    componentId: '',
    screen: Screens.NEW_CONSENT_POPUP,
    type: 'modal',
    passProps: { onSubmit },
    options: CONSENT_POPUP_OPTIONS,
  });
}

export function submitOrShowConsentPopup({
  onSubmit,
  flowId,
}: {
  onSubmit: () => unknown;
  flowId: string;
}) {
  const { dispatch, getState } = getStore();
  const flow = AuthenticationSelectors.getFlow(getState(), flowId);
  if (!flow) return;
  const submit = () => dispatch(AuthenticationActions.submit({ onSubmit, flowId }));
  if (flow.config.withConsent) showConsentPopUp(submit);
  else submit();
}
