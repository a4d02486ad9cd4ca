/*
 * Renders the active step of a stored flow with its dots and main button. The controller hook
 * supplies a working copy of the flow; edits go up through its callbacks and come back as a new
 * `flow`. The main button, a dot ahead and the form's submit callback share `onNextOrSubmit`, so
 * each way forward passes the same checks.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Loader } from '@/components/ui/Loader';
import { TestIDs } from '@/config/testIDs';
import { getLabel } from '@/services/translations';
import { isFormStep } from '@/store/authentication/FormValidator';
import type { AuthenticationFlowState } from '@/store/authentication/types';
import { MainButton } from '../frame';
import { AuthenticationSteps } from './AuthenticationSteps';
import { useFlowBackButton } from './useFlowBackButton';
import { countChosen, type FlowProps, useFlowController } from './useFlowController';

const BUTTON_TEST_IDS = {
  next: TestIDs.NEXT_BUTTON,
  skip: TestIDs.SKIP_BUTTON,
  submit: TestIDs.SUBMIT_BUTTON,
};

/**
 * Derives the button from the step and the number of chosen options. With a minimum of 0 and
 * nothing chosen it says "skip"; with a minimum of 2 and one chosen it says "next" and is
 * disabled. On the last step "submit" replaces both labels. A form step counts as 0 of 0, so its
 * button stays enabled and its fields are checked on the press.
 */
function getMainButton(flow: AuthenticationFlowState, stepIndex: number) {
  const step = flow.steps[stepIndex];
  const partition = isFormStep(step) ? undefined : step?.partition;
  const chosen = partition ? countChosen(flow, partition) : 0;
  const canSkip = partition?.minOptions === 0 && chosen === 0;
  const nextLabel = canSkip ? 'skip' : 'next';
  const label = stepIndex === flow.steps.length - 1 ? 'submit' : nextLabel;
  return {
    text: getLabel(label),
    testID: BUTTON_TEST_IDS[label],
    disabled: chosen < (partition?.minOptions ?? 0),
  };
}

interface Props extends FlowProps {
  /** Replaces the form, while the back buttons keep working. */
  errorView?: ReactNode;
}

/** The form of a stored flow: its active step, the step dots and the main button. */
export function AuthenticationFlow({ errorView, ...props }: Props) {
  const { flow, step, stepIndex, onNextOrSubmit, onBack, ...controller } = useFlowController(props);
  // Stands above the early returns because hooks must run in the same order on each render. A
  // pushed screen can go back even from its first step.
  useFlowBackButton(props.componentId, stepIndex > 0 || props.navigationType === 'push', onBack);
  if (errorView) return errorView;
  if (!flow || !step) {
    return (
      <View style={styles.loader}>
        <Loader />
      </View>
    );
  }

  return (
    <View>
      <AuthenticationSteps
        flow={flow}
        activeStepIndex={stepIndex}
        onFieldChange={controller.onFieldChange}
        onPartitionChange={controller.onPartitionChange}
        onBackStepPress={onBack}
        onNextStepPress={onNextOrSubmit}
      />
      <MainButton
        {...getMainButton(flow, stepIndex)}
        loading={controller.isSubmitting}
        onPress={onNextOrSubmit}
      />
    </View>
  );
}

const styles = StyleSheet.create({ loader: { height: 240 } });
