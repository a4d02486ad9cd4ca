import { type ComponentProps, memo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Icon, type IconName } from '@/components/ui/Icon';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { styles } from './styles';

interface Props {
  icon: IconName;
  half?: boolean;
  /** By default only a full-size icon is centred. */
  centred?: boolean;
  containerStyles?: StyleProp<ViewStyle>;
  iconStyles?: ComponentProps<typeof Icon>['style'];
}

/** An icon on a dark disc, centred on a card or in the corner of a small one. */
export const CardIcon = memo(function CardIcon({
  icon,
  half = false,
  centred = !half,
  containerStyles,
  iconStyles,
}: Props) {
  const size = half ? StyleMetrics.FONT_SIZE_SMALLER : StyleMetrics.FONT_SIZE_TITLE;
  return (
    <View pointerEvents="none" style={centred ? styles.iconInMiddle : styles.iconInCorner}>
      <View style={[styles.disc, half ? styles.smallDisc : styles.bigDisc, containerStyles]}>
        <Icon icon={icon} width={size} height={size} style={[styles.discIcon, iconStyles]} />
      </View>
    </View>
  );
});
