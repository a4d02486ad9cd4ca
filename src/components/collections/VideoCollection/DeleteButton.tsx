/*
 * Shows one button in a floating row that slides up into place with `progress`. The selection
 * picks its label, look and test ID, but a press calls the same `onPress` either way, so the
 * parent has to choose between deleting and cancelling.
 */
import type { Animated } from 'react-native';
import { Button } from '@/components/ui/Button';
import { ButtonRow } from '@/components/ui/ButtonRow';
import { DEVICE_HEIGHT } from '@/components/ui/StyleMetrics';
import { TestIDs } from '@/config/testIDs';
import { getLabel } from '@/services/translations';
import { styles } from './styles';

interface Props {
  /** Runs from 0 to 1 as the delete mode starts. */
  progress: Animated.Value;
  hasSelection: boolean;
  isDeleting: boolean;
  onPress: () => void;
}

/** The floating button of the delete mode, which cancels while nothing is selected. */
export function DeleteButton({ progress, hasSelection, isDeleting, onPress }: Props) {
  // On a screen height of 800 the row starts 320 below its place, is 160 below it at 0.5 and rests
  // there at 1.
  const translateY = progress.interpolate({
    inputRange: [0, 1],
    outputRange: [0.4 * DEVICE_HEIGHT, 0],
  });
  return (
    <ButtonRow style={[styles.floating, { transform: [{ translateY }] }]}>
      <Button
        fullWidth
        primary={hasSelection}
        secondary={!hasSelection}
        text={getLabel(hasSelection ? 'delete' : 'cancel')}
        loading={isDeleting}
        onPress={onPress}
        style={styles.floatingButton}
        testID={hasSelection ? TestIDs.REMOVE_FROM_WATCHLIST_BUTTON : TestIDs.CANCEL_BUTTON}
      />
    </ButtonRow>
  );
}
