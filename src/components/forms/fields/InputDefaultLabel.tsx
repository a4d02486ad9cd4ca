import { useRealm } from '@/components/contexts/RealmContext';
import { useTextAlign } from '@/components/hooks/useTextAlign';
import { VLKText } from '@/components/ui/VLKText';
import { buildTextStyles } from './styles';

interface Props {
  label: string;
  /** The test id of the field. */
  fieldTestID?: string;
}

/** The caption of an empty field. Screen readers get the label from the control itself. */
export function InputDefaultLabel({ label, fieldTestID }: Props) {
  const styles = buildTextStyles(useRealm().theme);
  return (
    <VLKText
      numberOfLines={1}
      accessible={false}
      importantForAccessibility="no"
      style={[styles.label, { textAlign: useTextAlign('LEFT') }]}
      testID={fieldTestID && `${fieldTestID}_LABEL`}
    >
      {label.toUpperCase()}
    </VLKText>
  );
}
