import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useDimensions } from '@/components/contexts/DimensionContext';
import { getStatusBarHeight, StyleMetrics } from '@/components/ui/StyleMetrics';
import { getTopMarginForPlatform, isTablet } from '@/services/utilities';
import { AuthLogo } from './AuthHeader';
import { Landing } from './Landing';
import { styles } from './styles';

const { BOTTOM_SPACE_HEIGHT, GUTTER, PADDING, TOP_BAR_DRAW_BEHIND_OFFSET } = StyleMetrics;
/** Keeps the content clear of the status bar and the top bar's button. */
const TOP_SPACE = Math.max(TOP_BAR_DRAW_BEHIND_OFFSET, 76) + 12;
const WELCOME_BOTTOM_SPACE = 50;
/** The column's width on tablets, including its side padding. */
const MAX_WIDTH = 780;

interface Props {
  /** Puts the logo at the top and the footer at the bottom. */
  isWelcome?: boolean;
  /** The screen has a button in its top bar. */
  hasTopBar?: boolean;
  hasMaxWidth?: boolean;
  footer?: ReactNode;
  children?: ReactNode;
}

/** The centred column of a sign-in screen, on the landing background. */
export function AuthFrame({ isWelcome = false, hasTopBar, footer, children, ...props }: Props) {
  const { width } = useDimensions();
  const topBarHeight = hasTopBar
    ? getStatusBarHeight() + StyleMetrics.TOP_BAR_HEIGHT - getTopMarginForPlatform()
    : 0;
  const size = {
    // With a notch, the top bar alone can be higher than the space.
    paddingTop: Math.max(TOP_SPACE - topBarHeight, GUTTER),
    paddingBottom: isWelcome ? WELCOME_BOTTOM_SPACE : BOTTOM_SPACE_HEIGHT + 2 * GUTTER,
    paddingHorizontal: isTablet ? 0.15 * width : PADDING,
    maxWidth: isTablet && props.hasMaxWidth ? MAX_WIDTH : undefined,
  };
  return (
    <Landing topBarHeight={topBarHeight}>
      <View style={[styles.column, size]}>
        {isWelcome && <AuthLogo />}
        <View style={isWelcome && styles.welcomeContent}>{children}</View>
        {footer}
      </View>
    </Landing>
  );
}
