/*
 * Drives a form of several steps on top of a flow in the store. The stored flow is copied into
 * local state, edits change the copy, and a step that passes its check is written back before the
 * next one opens. The last step is written back before the submission starts, because `onSubmit`
 * reads the store. Leaving saves the fields without their passwords.
 */
import { useEffect, useLayoutEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import type { Partition } from '@/api/partitions';
import { getProviderField, submitOrShowConsentPopup } from '@/auth/flow';
import { useStableCallback } from '@/components/hooks/useStableCallback';
import { animateNextLayout } from '@/components/ui/animation/animateNextLayout';
import { AuthenticationProviderNames, FieldNames } from '@/config/realm';
import { dismissModal, type NavigationType, NavigationWrapper } from '@/navigation';
import { AuthenticationActions } from '@/store/authentication/actions';
import {
  clearPasswords,
  hideErrors,
  togglePartitionOption,
  updateField,
} from '@/store/authentication/editFlow';
import type { Flows } from '@/store/authentication/enumerations';
import { FormValidator, isFormStep } from '@/store/authentication/FormValidator';
import { AuthenticationSelectors } from '@/store/authentication/selectors';
import type { AuthenticationFlowState } from '@/store/authentication/types';
import { useAppSelector, useAppStore } from '@/store/hooks';
import { useShowFirstError } from '../fields';
import type { OnFieldChange } from './fieldWidgets';

export interface FlowProps {
  /** The host screen, whose top bar and back button the flow takes over. */
  componentId: string;
  navigationType?: NavigationType;
  flowId: Flows;
  /** Reads the values from the store and reports its own errors. */
  onSubmit: () => unknown;
  onStepChange?: (index: number) => void;
}

/**
 * A partition without an entry counts as zero.
 */
export const countChosen = (flow: AuthenticationFlowState, { mappingKey }: Partition) =>
  flow.partitions[mappingKey]?.length ?? 0;

/** Walks the steps of a flow. Edits stay in a working copy until their step is committed. */
export function useFlowController({
  componentId,
  navigationType,
  flowId,
  onSubmit,
  onStepChange,
}: FlowProps) {
  const store = useAppStore();
  const storedFlow = useAppSelector(state => AuthenticationSelectors.getFlow(state, flowId));
  const [flow, setFlow] = useState(storedFlow);
  const [stepIndex, setStepIndex] = useState(0);
  const step = flow?.steps[stepIndex];
  const showFirstError = useShowFirstError();

  // Fills the copy when the flow reaches the store after the first render. Once there is a copy,
  // later changes in the store do not replace it, so they cannot undo what is being typed.
  useLayoutEffect(() => {
    if (flow || !storedFlow) return;
    animateNextLayout();
    setFlow(storedFlow);
  }, [flow, storedFlow]);

  // Reads the state at the moment of the call, whereas `storedFlow` is as old as the last render.
  const getStoredFlow = () => AuthenticationSelectors.getFlow(store.getState(), flowId);
  // An updater, because autofill reports several fields before the next render.
  const edit = (change: (current: AuthenticationFlowState) => AuthenticationFlowState) =>
    setFlow(current => current && change(current));

  // The animation is requested before the state change that it applies to. `onStepChange` hears of
  // moves, not of the initial step 0.
  const goToStep = (index: number) => {
    animateNextLayout();
    setStepIndex(index);
    onStepChange?.(index);
  };

  const onFieldChange: OnFieldChange = useStableCallback((fieldName, value, validationTrigger) => {
    // Collected anew for each edit, so that the update works with the countries and the default
    // that the store holds now.
    const address = {
      realmAddressField: getProviderField(AuthenticationProviderNames.ID, FieldNames.ADDRESS),
      countries: AuthenticationSelectors.getCountryList(store.getState()),
      defaultCountry: AuthenticationSelectors.getDefaultCountry(store.getState()),
    };
    animateNextLayout();
    edit(current => updateField(current, { fieldName, value, validationTrigger }, address));
  });

  const onPartitionChange = useStableCallback((option: string) => {
    if (step && !isFormStep(step))
      edit(current => togglePartitionOption(current, step.partition, option));
  });

  const onNextOrSubmit = useStableCallback(() => {
    // The store is read directly, because a second press can come before the next render.
    if (!flow || !step || getStoredFlow()?.isSubmitting) return;
    if (isFormStep(step)) {
      // Checks a copy whose errors are hidden, so that those of an earlier attempt are not the
      // starting point.
      const result = FormValidator.validateStep(
        { ...flow, fields: hideErrors(flow.fields) },
        stepIndex,
      );
      // Kept even when the check fails, because the result carries the errors to display. React
      // batches this update with the search started below, so the fields look for the first error
      // when the new errors are already in their props.
      setFlow(result.flow);
      if (result.error) return showFirstError();
      Keyboard.dismiss();
      // Takes the fields from `result`, since `flow` still refers to the copy from before the
      // check.
      store.dispatch(AuthenticationActions.updateFields({ flowId, fields: result.flow.fields }));
    } else {
      // The dots lead here even while the main button is disabled, so the minimum is enforced
      // again. With a minimum of 2 and one option chosen, nothing is stored and the step stays.
      if (countChosen(flow, step.partition) < step.partition.minOptions) return;
      store.dispatch(
        AuthenticationActions.updatePartitions({ flowId, partitions: flow.partitions }),
      );
    }
    // Of three steps, index 2 submits and indexes 0 and 1 move on.
    if (stepIndex === flow.steps.length - 1) submitOrShowConsentPopup({ flowId, onSubmit });
    else goToStep(stepIndex + 1);
  });

  /** Keeps what was typed for the next visit. Passwords never stay, whichever step is active. */
  const saveForLater = useStableCallback(() => {
    Keyboard.dismiss();
    // A form step saves the working copy, including edits not yet committed. A partition step
    // takes the stored fields instead, so that passwords committed by an earlier step are cleared
    // too. Uncommitted partition choices are not saved.
    const fields = isFormStep(step) && flow ? hideErrors(flow.fields) : getStoredFlow()?.fields;
    if (!fields) return;
    store.dispatch(AuthenticationActions.updateFields({ flowId, fields: clearPasswords(fields) }));
  });
  // The callback is returned as the effect's cleanup, so it runs on unmount, however the screen is
  // left. This relies on its stable identity: a new one on each render would save and dismiss the
  // keyboard every time.
  useEffect(() => saveForLater, [saveForLater]);

  const onBack = useStableCallback(() => {
    if (stepIndex > 0) {
      Keyboard.dismiss();
      // Going back needs no valid step. The values stay in the working copy and only the errors
      // are hidden.
      edit(current => ({ ...current, fields: hideErrors(current.fields) }));
      goToStep(stepIndex - 1);
      return;
    }
    // Saves before the screen starts to leave; the unmount then runs the same save again.
    saveForLater();
    if (navigationType === 'modal') dismissModal(componentId);
    else NavigationWrapper.pop(componentId);
  });

  // Comes from the store, because the copy keeps the flag as it was when the copy was made.
  const isSubmitting = storedFlow?.isSubmitting ?? false;
  return {
    flow,
    step,
    stepIndex,
    isSubmitting,
    onFieldChange,
    onPartitionChange,
    onNextOrSubmit,
    onBack,
  };
}
