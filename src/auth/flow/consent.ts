import { openConsentPopUp } from '@/auth/openConsentPopUp';
import { Screens } from '@/config/screens';
import { getStore } from '@/store';
import { AuthenticationActions } from '@/store/authentication/actions';
import { AuthenticationSelectors } from '@/store/authentication/selectors';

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
  if (!flow.config.withConsent) return submit();
  openConsentPopUp({ screen: Screens.NEW_CONSENT_POPUP, passProps: { onSubmit: submit } });
}
