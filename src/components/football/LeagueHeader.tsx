/*
 * Draws a bar with the current competition's logo between a previous and a next arrow. It keeps no
 * state: the parent decides which competition is shown, when an end is reached and what a press
 * does. A disabled arrow stays in the layout but turns invisible, so the logo doesn't move while
 * paging.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/ui/Icon';
import { ProgressiveImage } from '@/components/ui/Image';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { Touchable } from '@/components/ui/Touchable';
import { getLabel } from '@/services/translations';

interface Props {
  competitionLogo?: string;
  /** The accessible name of the logo. */
  competitionName: string;
  /**
   * Both flags are true at once when there is a single competition, which leaves the logo alone in
   * the bar.
   */
  disableLeftButton: boolean;
  disableRightButton: boolean;
  isSmall?: boolean;
  onLeftPress: () => void;
  onRightPress: () => void;
}

/** Pages between competitions. */
export function LeagueHeader({
  competitionLogo,
  competitionName,
  isSmall = false,
  ...props
}: Props) {
  return (
    <View style={[styles.header, isSmall && styles.small]}>
      <Arrow
        direction="previous"
        isSmall={isSmall}
        disabled={props.disableLeftButton}
        onPress={props.onLeftPress}
      />
      {!!competitionLogo && (
        <View style={styles.logo} accessible role="img" aria-label={competitionName}>
          <ProgressiveImage
            source={{ uri: competitionLogo }}
            resizeMode="contain"
            height={2 * LOGO_HEIGHT}
            style={styles.fill}
          />
        </View>
      )}
      <Arrow
        direction="next"
        isSmall={isSmall}
        disabled={props.disableRightButton}
        onPress={props.onRightPress}
      />
    </View>
  );
}

interface ArrowProps {
  direction: 'previous' | 'next';
  isSmall: boolean;
  disabled: boolean;
  onPress: () => void;
}

/**
 * `opacity: 0` keeps the arrow's width, `disabled` stops the press and `aria-hidden` takes it away
 * from screen readers; the three belong together.
 */
function Arrow({ direction, isSmall, disabled, onPress }: ArrowProps) {
  const size = isSmall ? 10 : 16;
  return (
    <View style={disabled && styles.hidden} aria-hidden={disabled}>
      <Touchable
        onPress={onPress}
        disabled={disabled}
        hitSlop={10}
        accessibilityRole="button"
        accessibilityLabel={getLabel(direction === 'next' ? 'next' : 'previousIcon')}
      >
        <Icon
          icon={direction === 'next' ? 'ArrowRight' : 'ArrowLeft'}
          fill={StyleMetrics.WHITE_COLOR}
          width={size}
          height={size}
        />
      </Touchable>
    </View>
  );
}

/**
 * Also sets the height given to the image, 2 * 40 = 80. It can stand below the components because
 * they read it when they render, after the module has loaded.
 */
const LOGO_HEIGHT = 40;

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: StyleMetrics.GUTTER_SMALL,
  },
  small: { paddingVertical: StyleMetrics.GUTTER_X_SMALL },
  logo: { width: '40%', height: LOGO_HEIGHT },
  fill: { width: '100%', height: '100%' },
  hidden: { opacity: 0 },
});
