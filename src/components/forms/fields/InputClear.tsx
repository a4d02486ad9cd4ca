import { Icon } from '@/components/ui/Icon';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { Touchable } from '@/components/ui/Touchable';
import { getLabel } from '@/services/translations';
import { styles } from './styles';

interface Props {
  /** The label of the field. */
  label: string;
  fieldTestID?: string;
  onPress: () => void;
}

// The Tab key goes from field to field.
const SKIP_IN_TAB_ORDER = { tabIndex: -1 };

export const InputClear = ({ label, fieldTestID, onPress }: Props) => (
  <Touchable
    {...SKIP_IN_TAB_ORDER}
    onPress={onPress}
    hitSlop={StyleMetrics.HIT_SLOP_BIG}
    accessibilityRole="button"
    accessibilityLabel={`${getLabel('delete')}: ${label}`}
    style={styles.clear}
    testID={fieldTestID && `${fieldTestID}_CLEAR`}
  >
    {/* The drawing has a margin, so the cross itself is 8 points wide. */}
    <Icon icon="Close" width={14} height={14} />
  </Touchable>
);
