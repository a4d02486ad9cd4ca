import { memo } from 'react';
import { MainButton } from '@/components/forms/frame';
import { TestIDs } from '@/config/testIDs';
import { getLabel } from '@/services/translations';

interface Props {
  /** The text on the last section. */
  buttonText: string;
  isLastSection: boolean;
  isPartitionSection: boolean;
  isSkippable: boolean;
  isSubmitting: boolean;
  disabled: boolean;
  onPress: () => void;
}

function getButtonDetails({ buttonText, isLastSection, isPartitionSection, isSkippable }: Props) {
  if (isSkippable) return { text: getLabel('skip'), testID: TestIDs.SKIP_BUTTON };
  if (isPartitionSection) return { text: getLabel('continue'), testID: TestIDs.CONTINUE_BUTTON };
  if (!isLastSection) return { text: getLabel('next'), testID: TestIDs.NEXT_BUTTON };
  return { text: buttonText, testID: TestIDs.SUBMIT_BUTTON };
}

export const SubmitButton = memo(function SubmitButton(props: Props) {
  return (
    <MainButton
      {...getButtonDetails(props)}
      secondary={props.isSkippable}
      disabled={props.disabled}
      loading={props.isSubmitting}
      onPress={props.onPress}
    />
  );
});
