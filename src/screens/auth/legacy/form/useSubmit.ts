import { useEffect, useState } from 'react';
import { showVpnAlert } from '@/auth';
import { showConsentPopUp } from '@/auth/legacy';
import { useStableCallback } from '@/components/hooks/useStableCallback';
import { AuthenticationActions } from '@/store/authentication/actions';
import { AuthenticationSelectors } from '@/store/authentication/selectors';
import type { ConsentValue } from '@/store/authentication/types';
import { useAppStore } from '@/store/hooks';
import { FormActions } from '@/store/legacyForm/actions';
import { FormSelectors } from '@/store/legacyForm/selectors';
import type { FormOptions } from './types';

/** Submits the form once its last section is valid, after the consent pop-up where there is one. */
export function useSubmit(
  { isRegister = false, signupWithConsent, onSubmit, onSuccess, onError }: FormOptions,
  isStored: boolean,
  checkSection: (onSuccess: () => void) => void,
) {
  const { dispatch, getState } = useAppStore();
  const getConsentPrompt = () => AuthenticationSelectors.getState(getState()).consentLabels;

  const handleSubmit = useStableCallback((consentData?: ConsentValue[]) => {
    if (getConsentPrompt().usingVpnOnDisallowingRealm) return showVpnAlert();
    const submission = { onSubmit, onSuccess, onError, isRegister, consentData };
    checkSection(() => dispatch(FormActions.submitForm(submission)));
  });

  function askForConsent() {
    const { data, error } = getConsentPrompt();
    if (!error) return showConsentPopUp(data, handleSubmit);
    // A pop-up without its questions could only be closed, so they are fetched for the next try.
    dispatch(AuthenticationActions.fetchConsentLabelsRequest());
    onError(error);
  }

  /** A submission waits for a form that is still being prepared. */
  const [isWaiting, setIsWaiting] = useState(false);
  const submitForm = useStableCallback(() => {
    setIsWaiting(!isStored);
    if (!isStored || FormSelectors.getForm(getState()).isSubmitting) return;
    if (isRegister && signupWithConsent) checkSection(askForConsent);
    else handleSubmit();
  });
  useEffect(() => {
    if (isWaiting && isStored) submitForm();
  }, [isWaiting, isStored, submitForm]);

  return { submitForm, isWaiting };
}
