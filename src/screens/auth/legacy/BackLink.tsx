/*
 * Draws a back arrow with an upper-case label for the legacy sign-in screens, and leaves it to the
 * caller what going back means.
 */
import { memo } from 'react';
import { useLayout } from '@/components/contexts/LayoutContext';
import { BackButton } from '@/components/shell/BackButton';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { TestIDs } from '@/config/testIDs';
import { getLabel } from '@/services/translations';

interface Props {
  /**
   * Serves as both width and height, so the icon stays square.
   */
  iconSize: number;
  onPress: () => void;
}

/** These screens have no top bar, so the back button is part of their content. */
export const BackLink = memo(function BackLink({ iconSize, onPress }: Props) {
  // The useLayout call among the props is a hook, so it must stay unconditional.
  return (
    <BackButton
      icon="ArrowLeft"
      iconWidth={iconSize}
      iconHeight={iconSize}
      label={getLabel('back').toUpperCase()}
      hitSlop={StyleMetrics.HIT_SLOP}
      languageAlignment={useLayout().languageAlignment}
      onPress={onPress}
      testID={TestIDs.BACK_BUTTON}
    />
  );
});
