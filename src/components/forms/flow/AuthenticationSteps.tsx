/*
 * Shows the active step of a flow, which is either a form or a choice of partition options, with
 * the step dots below it. The flow and the index are owned by the parent: edits and moves go up as
 * callbacks, and the new step appears when the parent passes a new index.
 */
import { StyleSheet, View } from 'react-native';
import type { Partition } from '@/api/partitions';
import { useStableCallback } from '@/components/hooks/useStableCallback';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { isFormStep } from '@/store/authentication/FormValidator';
import type { AuthenticationFlowState } from '@/store/authentication/types';
import { AuthText } from '../frame';
import {
  getPartitionTitle,
  type PartitionOptionsProps,
  PartitionScrollView,
  PartitionSelect,
} from '../PartitionSelect';
import { StepDots } from '../StepDots';
import { AuthenticationForm } from './AuthenticationForm';
import type { OnFieldChange } from './fieldWidgets';

interface Props {
  flow: AuthenticationFlowState;
  activeStepIndex: number;
  onFieldChange: OnFieldChange;
  /**
   * Receives the one option that was pressed, not the new selection.
   */
  onPartitionChange: (option: string) => void;
  onBackStepPress: () => void;
  onNextStepPress: () => void;
}

/** The active step and the step dots. A dot moves one step, however far away it is. */
export function AuthenticationSteps({ flow, activeStepIndex, ...props }: Props) {
  const step = flow.steps[activeStepIndex];
  // The index gives no more than a direction. From step 1, a press on dot 3 asks for step 2,
  // because the steps between must pass their checks first; a press on dot 0 goes back. An index
  // equal to the active one takes the forward path.
  const onDotPress = useStableCallback((index: number) =>
    index < activeStepIndex ? props.onBackStepPress() : props.onNextStepPress(),
  );
  // Comes after the hook above, which has to run on each render, and narrows `step` for the code
  // below.
  if (!step) return null;

  return (
    <>
      {isFormStep(step) ? (
        <AuthenticationForm
          fieldNameArray={step.fields}
          fields={flow.fields}
          onChange={props.onFieldChange}
          onSubmit={props.onNextStepPress}
        />
      ) : (
        <PartitionStep
          key={step.partition.name}
          partition={step.partition}
          value={flow.partitions[step.partition.mappingKey]}
          onChange={props.onPartitionChange}
        />
      )}
      <StepDots count={flow.steps.length} activeIndex={activeStepIndex} onPress={onDotPress} />
    </>
  );
}

interface PartitionStepProps extends Omit<PartitionOptionsProps, 'name'> {
  partition: Partition;
}

/**
 * The parent keys this component by the partition's name, so two partition steps in a row mount
 * separately and share no scroll position or other local state.
 */
function PartitionStep({ partition, ...props }: PartitionStepProps) {
  return (
    <View style={styles.step}>
      <AuthText>{getPartitionTitle(partition)}</AuthText>
      <PartitionScrollView name={partition.name}>
        <PartitionSelect name={partition.name} {...props} />
      </PartitionScrollView>
    </View>
  );
}

const styles = StyleSheet.create({ step: { gap: StyleMetrics.GUTTER_SMALL } });
