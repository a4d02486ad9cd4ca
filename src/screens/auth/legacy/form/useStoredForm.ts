import { useLayoutEffect, useState } from 'react';
import { useOnMount } from '@/components/hooks/useOnMount';
import { useScreenEvents } from '@/components/hooks/useScreenEvents';
import { useStableCallback } from '@/components/hooks/useStableCallback';
import { Analytics, AnalyticsEvents } from '@/services/analytics';
import { useAppSelector, useAppStore } from '@/store/hooks';
import { FormActions } from '@/store/legacyForm/actions';
import { FormSelectors } from '@/store/legacyForm/selectors';
import type { FormState } from '@/store/legacyForm/types';
import type { RootState } from '@/store/slices';
import type { FormOptions, LoadedForm } from './types';

const isLoaded = (form: FormState): form is LoadedForm => Boolean(form.config && form.sections);

/**
 * Creates the screen's form in the store. The store holds one form, so a screen that is pushed on
 * top replaces it, and it is created again when this screen reappears.
 */
export function useStoredForm(options: FormOptions) {
  const { componentId, isRegister = false, isReset = false, signupWithConsent = false } = options;
  const store = useAppStore();
  const [hasFailed, setHasFailed] = useState(false);
  const isOwner = (state: RootState) => FormSelectors.getForm(state).componentId === componentId;

  const onError = useStableCallback((error: unknown) => {
    setHasFailed(true);
    options.onError(error);
  });
  const createForm = useStableCallback(() => {
    store.dispatch(
      FormActions.createForm({ componentId, isRegister, isReset, signupWithConsent, onError }),
    );
  });
  useScreenEvents(componentId, {
    didAppear() {
      if (!isOwner(store.getState())) createForm();
    },
  });
  // A password that was typed but never accepted must not stay in the store.
  const release = useStableCallback(() => {
    if (isOwner(store.getState())) store.dispatch(FormActions.destroyForm());
  });

  useOnMount(() => Analytics.track(AnalyticsEvents.LoginEvents.STARTED));
  useLayoutEffect(() => {
    createForm();
    return release;
  }, [createForm, release]);

  const form = useAppSelector(
    state => {
      const data = isOwner(state) && FormSelectors.getFormData(state, isRegister, isReset);
      return data && isLoaded(data) ? data : undefined;
    },
    // A covered screen keeps its last form, because it is visible during transitions.
    (previous, next) => next === undefined || next === previous,
  );
  /** Until the form is stored, the engine ignores changes and cannot submit. */
  const isStored = useAppSelector(
    state => isOwner(state) && isLoaded(FormSelectors.getForm(state)),
  );

  return { form, isStored, hasFailed };
}
