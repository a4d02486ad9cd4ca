import { type ComponentProps, memo } from 'react';
import { Animated, type StyleProp, type TextStyle } from 'react-native';
import { useLayout } from '@/components/contexts/LayoutContext';
import { useRealm } from '@/components/contexts/RealmContext';
import { getLabel } from '@/services/translations';
import { VLKText } from '../VLKText';
import { type DrawingProps, Icons, isDrawing } from './Icons';
import { styles } from './styles';

/** An icon name, "Live" for the live badge, or any other string for a text badge. */
export type IconName = keyof typeof Icons | 'Live' | (string & {});

interface Props extends DrawingProps {
  icon: IconName;
  style?: ComponentProps<typeof Animated.View>['style'];
  textStyle?: StyleProp<TextStyle>;
  testID?: string;
}

const MIRRORED_IN_RTL = new Set<IconName>(['ArrowLeft', 'ArrowRight', 'Logout']);

export const Icon = memo(function Icon({ icon, style, textStyle, testID, ...drawing }: Props) {
  const { fonts } = useRealm().theme;
  const { isRTL } = useLayout();

  if (isDrawing(icon)) {
    const Drawing = Icons[icon];
    const isMirrored = isRTL && MIRRORED_IN_RTL.has(icon);
    return (
      <Animated.View style={[styles.drawing, isMirrored && styles.mirrored, style]} testID={testID}>
        <Drawing {...drawing} />
      </Animated.View>
    );
  }

  const isLive = icon === 'Live';
  return (
    <Animated.View style={[styles.badge, isLive && styles.live, style]}>
      <VLKText
        style={[styles.text, { fontFamily: fonts.secondaryName }, textStyle]}
        testID={testID}
      >
        {isLive ? getLabel('live').toUpperCase() : icon}
      </VLKText>
    </Animated.View>
  );
});
