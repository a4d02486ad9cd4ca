import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { Icon, type IconName } from '@/components/ui/Icon';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { Touchable } from '@/components/ui/Touchable';
import { styles } from './styles';

export const VIDEO_CONTROLL_BTN_TEST_ID = 'VideoPlayer/VIDEO_CONTROLL_BTN_TEST_ID';

interface Props extends ComponentProps<typeof Touchable> {
  icon?: IconName;
  width?: number;
  height?: number;
}

/** An icon on a round plate. */
export const VideoControlButton = ({
  icon = 'Play',
  width = StyleMetrics.FONT_SIZE_TITLE,
  height = StyleMetrics.FONT_SIZE_TITLE,
  style,
  ...touchable
}: Props) => (
  <Touchable
    accessibilityRole="button"
    activeOpacity={0.6}
    hitSlop={StyleMetrics.HIT_SLOP}
    testID={VIDEO_CONTROLL_BTN_TEST_ID}
    {...touchable}
  >
    <View style={[styles.plate, style]}>
      <Icon icon={icon} width={width} height={height} />
    </View>
  </Touchable>
);
