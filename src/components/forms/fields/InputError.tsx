import { memo, useState } from 'react';
import { View } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { useTextAlign } from '@/components/hooks/useTextAlign';
import { Announcement } from '@/components/ui/Announcement';
import { SizeAnimation } from '@/components/ui/SizeAnimation';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { getServerLabel, hasServerLabel } from '@/services/translations';
import { buildTextStyles, styles } from './styles';

export interface FieldError {
  message: string;
  testID?: string;
}

interface LengthRule {
  errorMessage?: string;
  minLength?: number;
  /** The first length that is too long. */
  maxLength?: number;
}

/** The error of a label key, whose text may name the field and the length that its rule allows. */
export function getFieldError(
  labelKey: string,
  { fieldName, fieldLabel }: { fieldName: string; fieldLabel: string },
  rules: LengthRule[] = [],
): FieldError {
  // Not every field name has a label of its own.
  const name = getServerLabel(hasServerLabel(fieldName) ? fieldName : fieldLabel);
  const { minLength, maxLength = 0 } = rules.find(rule => rule.errorMessage === labelKey) ?? {};
  const params = { fieldName: name, length: minLength ?? maxLength - 1 };
  return {
    message: getServerLabel(labelKey, params).toUpperCase(),
    testID: labelKey.toUpperCase(),
  };
}

/** The line under a field. It grows to fit its message and shrinks away without one. */
export const InputError = memo(function InputError({ message, testID }: Partial<FieldError>) {
  const textStyles = buildTextStyles(useRealm().theme);
  const textAlign = useTextAlign('LEFT');
  const [height, setHeight] = useState<number>(StyleMetrics.INPUT_ERROR_HEIGHT);
  // The last message stays while the line shrinks.
  const [shown, setShown] = useState({ message, testID });
  if (message && message !== shown.message) setShown({ message, testID });

  if (!shown.message) return null;
  return (
    <SizeAnimation y={height} visible={Boolean(message)} nullWhenHidden>
      <View
        style={styles.errorLine}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      >
        <Announcement
          message={shown.message}
          style={[textStyles.error, { textAlign }]}
          testID={shown.testID}
        />
      </View>
    </SizeAnimation>
  );
});
