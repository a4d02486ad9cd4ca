import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useStableCallback } from '@/components/hooks/useStableCallback';
import { TestIDs } from '@/config/testIDs';
import { getLabel } from '@/services/translations';
import { isFormStep } from '@/store/authentication/FormValidator';
import type { AuthenticationFlowState } from '@/store/authentication/types';
import { MainButton } from '../frame';
import { StepDots } from '../StepDots';
import { AuthenticationForm } from './AuthenticationForm';
import { PartitionStep } from './PartitionStep';
import { useFlowBackButton } from './useFlowBackButton';
import { countChosen, type FlowProps, useFlowController } from './useFlowController';

const BUTTON_TEST_IDS = {
  next: TestIDs.NEXT_BUTTON,
  skip: TestIDs.SKIP_BUTTON,
  submit: TestIDs.SUBMIT_BUTTON,
};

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
  useFlowBackButton(props.componentId, stepIndex > 0 || props.navigationType === 'push', onBack);
  const onDotPress = useStableCallback((index: number) =>
    index < stepIndex ? onBack() : onNextOrSubmit(),
  );
  if (errorView) return errorView;
  if (!flow || !step) return null;

  return (
    <View>
      {isFormStep(step) ? (
        <AuthenticationForm
          fieldNames={step.fields}
          fields={flow.fields}
          onChange={controller.onFieldChange}
          onSubmit={onNextOrSubmit}
        />
      ) : (
        <PartitionStep
          key={step.partition.name}
          partition={step.partition}
          value={flow.partitions[step.partition.mappingKey]}
          onChange={controller.onPartitionChange}
        />
      )}
      <StepDots count={flow.steps.length} activeIndex={stepIndex} onPress={onDotPress} />
      <MainButton
        {...getMainButton(flow, stepIndex)}
        loading={controller.isSubmitting}
        onPress={onNextOrSubmit}
      />
    </View>
  );
}
