import { type ComponentProps, memo, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { withOpacity } from '@/assets/colours';
import { useRealm } from '@/components/contexts/RealmContext';
import { Icon, type IconName } from '@/components/ui/Icon';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { VLKText } from '@/components/ui/VLKText';
import { getDateTime, getDuration } from '@/services/dates';
import { getLabel } from '@/services/translations';

/** The props that all badges accept. */
interface BadgeProps {
  /** Set on the smaller cards of a double row. */
  half?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  iconStyle?: ComponentProps<typeof Icon>['style'];
  textStyle?: StyleProp<TextStyle>;
}

interface CardBadgeProps extends BadgeProps {
  /** The name of an icon, or the badge's text. */
  icon: IconName;
  iconFill?: string;
  iconSize?: number;
  /** Positions the badge so that it does not cover the primary one. */
  secondaryBadge?: boolean;
  children?: ReactNode;
}

const getPosition = (half: boolean, secondary: boolean) => {
  if (half) return secondary ? styles.halfSecondary : styles.halfPrimary;
  return secondary ? styles.secondary : styles.primary;
};

const CardBadge = memo(function CardBadge({
  icon,
  iconFill,
  iconSize,
  half = false,
  secondaryBadge = false,
  containerStyle,
  iconStyle,
  textStyle,
  children,
}: CardBadgeProps) {
  return (
    <View
      pointerEvents="none"
      style={[styles.badge, getPosition(half, secondaryBadge), containerStyle]}
    >
      <Icon
        icon={icon}
        fill={iconFill}
        width={iconSize}
        height={iconSize}
        style={iconStyle}
        textStyle={[styles.badgeText, textStyle]}
      />
      {children}
    </View>
  );
});

export const isIn4K = (maxHeight = 0) => maxHeight >= 2160;

export const Card4K = memo(function Card4K(props: BadgeProps) {
  return <CardBadge {...props} icon="4K" secondaryBadge />;
});

export const CardAudioOnly = memo(function CardAudioOnly({
  containerStyle,
  textStyle,
  ...props
}: BadgeProps) {
  const { fonts } = useRealm().theme;
  return (
    <CardBadge
      {...props}
      icon="AudioOnly"
      iconFill={StyleMetrics.TEXT_COLOR}
      iconSize={StyleMetrics.FONT_SIZE_SMALLER}
      containerStyle={[styles.audioOnly, containerStyle]}
      secondaryBadge
    >
      <VLKText style={[styles.audioOnlyText, { fontFamily: fonts.secondaryName }, textStyle]}>
        {getLabel('audioOnlyBadge')}
      </VLKText>
    </CardBadge>
  );
});

interface CardDurationProps extends BadgeProps {
  /** Seconds. */
  duration?: number;
}

export const CardDuration = memo(function CardDuration({
  duration = 0,
  ...props
}: CardDurationProps) {
  return <CardBadge {...props} icon={getDuration(duration)} />;
});

export const CardLive = memo(function CardLive({ containerStyle, ...props }: BadgeProps) {
  return <CardBadge {...props} icon="Live" containerStyle={[styles.live, containerStyle]} />;
});

interface CardStartTimeProps extends BadgeProps {
  /** Milliseconds since the epoch. */
  startDate?: number;
}

/** An event can be announced before its date is known. */
export const getStartTime = (startDate?: number) =>
  startDate === undefined ? undefined : getDateTime(startDate);

export const CardStartTime = memo(function CardStartTime({
  startDate,
  ...props
}: CardStartTimeProps) {
  const text = getStartTime(startDate);
  return text && <CardBadge {...props} icon={text} />;
});

interface CardVideoCountProps extends BadgeProps {
  vodCount?: number;
}

/** Returns a label such as "12 videos", or false for an empty playlist. */
export const getVideoCount = (vodCount = 0) =>
  vodCount > 0 &&
  getLabel(vodCount > 1 ? 'videoCountPlural' : 'videoCount', { vodCount: String(vodCount) });

export const CardVideoCount = memo(function CardVideoCount({
  vodCount,
  ...props
}: CardVideoCountProps) {
  const text = getVideoCount(vodCount);
  return text && <CardBadge {...props} icon={text.toUpperCase()} />;
});

interface CardIconProps {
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
}: CardIconProps) {
  const size = half ? StyleMetrics.FONT_SIZE_SMALLER : StyleMetrics.FONT_SIZE_TITLE;
  return (
    <View pointerEvents="none" style={centred ? styles.iconInMiddle : styles.iconInCorner}>
      <View style={[styles.disc, half ? styles.smallDisc : styles.bigDisc, containerStyles]}>
        <Icon icon={icon} width={size} height={size} style={[styles.discIcon, iconStyles]} />
      </View>
    </View>
  );
});

interface CardProgressProps {
  /** `duration` and `watchProgress` are in seconds. */
  duration: number;
  watchProgress?: number;
}

/** Whether a video shows how much of it the user has watched. */
export const hasProgress = (duration = 0, watchProgress = 0) => duration > 0 && watchProgress > 0;

/** A bar that shows how much of the video the user has watched. */
export const CardProgress = memo(function CardProgress({
  duration,
  watchProgress = 0,
}: CardProgressProps) {
  const { colors } = useRealm().theme;
  const width = `${Math.ceil((watchProgress / duration) * 100)}%` as const;
  return (
    <View style={styles.track}>
      <View style={[styles.progress, { width, backgroundColor: colors.primary }]} />
    </View>
  );
});

interface CardDescriptionProps {
  description?: string;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

export const CardDescription = memo(function CardDescription({
  description,
  containerStyle,
  textStyle,
}: CardDescriptionProps) {
  const { fonts } = useRealm().theme;
  return (
    <View style={containerStyle}>
      <VLKText
        numberOfLines={3}
        style={[styles.description, { fontFamily: fonts.secondaryName }, textStyle]}
      >
        {description}
      </VLKText>
    </View>
  );
});

const { BLACK_COLOR, FONT_SIZE, FONT_SIZE_SMALLER, FONT_SIZE_TITLE, PADDING } = StyleMetrics;

const disc = (diameter: number) => ({
  width: diameter,
  height: diameter,
  borderRadius: diameter / 2,
});

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: StyleMetrics.BORDER_RADIUS,
    backgroundColor: withOpacity(BLACK_COLOR, 0.6),
  },
  primary: { top: PADDING / 2, right: PADDING / 2 },
  secondary: { top: PADDING / 2, left: PADDING / 2 },
  halfPrimary: { top: PADDING / 4, right: PADDING / 4 },
  halfSecondary: { top: 1.5 * PADDING, right: PADDING / 4 },
  badgeText: { fontVariant: ['tabular-nums'] },
  live: { backgroundColor: StyleMetrics.ERROR_COLOR },

  audioOnly: { flexDirection: 'row' },
  audioOnlyText: {
    paddingEnd: FONT_SIZE_SMALLER / 2,
    color: StyleMetrics.TEXT_COLOR,
    fontSize: FONT_SIZE_SMALLER,
  },

  track: {
    position: 'absolute',
    zIndex: 1,
    bottom: 0,
    width: '100%',
    height: 2,
    backgroundColor: StyleMetrics.DARK_GREY_COLOR,
  },
  progress: { height: '100%' },

  description: {
    marginBottom: FONT_SIZE,
    color: StyleMetrics.TEXT_COLOR,
    fontSize: FONT_SIZE,
    lineHeight: 1.25 * FONT_SIZE,
  },

  iconInMiddle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  iconInCorner: { position: 'absolute', top: PADDING / 2, left: PADDING / 2 },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: withOpacity(BLACK_COLOR, 0.5),
  },
  bigDisc: disc(3 * FONT_SIZE_TITLE),
  smallDisc: disc(2 * FONT_SIZE_SMALLER),
  discIcon: { padding: 0 },
});
