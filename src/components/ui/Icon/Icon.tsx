/*
 * Builds one component for each entry of `drawings` and shows it by name, or shows a text badge
 * when the name matches no drawing. The components are created once, as the module loads, so
 * `Icons` hands out the same component on each render and React does not remount it. `Icon` checks
 * the name with `isDrawing` and passes the remaining drawing props on. The badge branch has no use
 * for those props and takes its font from the realm's theme instead.
 */
import { type ComponentType, memo } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { type Drawing, drawings, GRID } from '@/assets/drawings';
import { useLayout } from '@/components/contexts/LayoutContext';
import { useRealm } from '@/components/contexts/RealmContext';
import { getLabel } from '@/services/translations';
import { StyleMetrics } from '../StyleMetrics';
import { VLKText } from '../VLKText';
import { SvgIcon } from './SvgIcon';

interface DrawingProps {
  fill?: string;
  width?: number;
  height?: number;
}

/**
 * The default size is the drawing's own `size`, else its `grid`, else `GRID`, so a drawing with
 * only a grid gets one unit of size per grid unit. Defaults replace only `undefined`: a width of 0
 * stays 0.
 */
function createIcon(drawing: Drawing) {
  const [defaultWidth, defaultHeight] = drawing.size ?? drawing.grid ?? GRID;
  return ({
    fill = StyleMetrics.WHITE_COLOR,
    width = defaultWidth,
    height = defaultHeight,
  }: DrawingProps) => <SvgIcon drawing={drawing} fill={fill} width={width} height={height} />;
}

type DrawingName = keyof typeof drawings;

/** All icons by name. */
export const Icons = Object.fromEntries(
  Object.entries(drawings).map(([name, drawing]) => [name, createIcon(drawing)]),
) as Record<DrawingName, ComponentType<DrawingProps>>;

/**
 * An own-property check keeps inherited names such as "toString" out, so they become text badges.
 */
const isDrawing = (name: string): name is DrawingName => Object.hasOwn(Icons, name);

/** An icon name, "Live" for the live badge, or any other string for a text badge. */
export type IconName = keyof typeof Icons | 'Live' | (string & {});

interface Props extends DrawingProps {
  icon: IconName;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  testID?: string;
}

const MIRRORED_IN_RTL = new Set<IconName>(['ArrowLeft', 'ArrowRight', 'Logout']);

export const Icon = memo(function Icon({ icon, style, textStyle, testID, ...drawing }: Props) {
  const { fonts } = useRealm().theme;
  const { isRTL } = useLayout();

  if (isDrawing(icon)) {
    // The capital letter matters: JSX takes a lower-case tag for a built-in element.
    const Drawing = Icons[icon];
    // In RTL "ArrowLeft" is flipped horizontally, while a name outside the set keeps its shape.
    const isMirrored = isRTL && MIRRORED_IN_RTL.has(icon);
    return (
      <View style={[styles.drawing, isMirrored && styles.mirrored, style]} testID={testID}>
        <Drawing {...drawing} />
      </View>
    );
  }

  // Reached only when no drawing has this name, so a drawing called "Live" would win over the
  // badge.
  const isLive = icon === 'Live';
  return (
    <View style={[styles.badge, isLive && styles.live, style]}>
      <VLKText
        style={[styles.text, { fontFamily: fonts.secondaryName }, textStyle]}
        testID={testID}
      >
        {isLive ? getLabel('live').toUpperCase() : icon}
      </VLKText>
    </View>
  );
});

const styles = StyleSheet.create({
  drawing: { padding: 5 },
  mirrored: { transform: [{ scaleX: -1 }] },
  badge: { borderRadius: 3 },
  live: { backgroundColor: StyleMetrics.ERROR_COLOR },
  text: {
    paddingVertical: StyleMetrics.FONT_SIZE_SMALLER / 3,
    paddingHorizontal: StyleMetrics.FONT_SIZE_SMALLER,
    color: StyleMetrics.WHITE_COLOR,
    fontSize: StyleMetrics.FONT_SIZE_SMALLER,
    textAlign: 'center',
  },
});
