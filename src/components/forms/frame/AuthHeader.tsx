/*
 * Draws the logo and the texts that head the sign-in screens. The text styles are built from the
 * realm's theme during rendering, so a new theme takes effect with the next render.
 */
import { View } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { Logo } from '@/components/ui/Logo';
import { VLKText } from '@/components/ui/VLKText';
import { TestIDs } from '@/config/testIDs';
import { getLabel } from '@/services/translations';
import { buildTextStyles, styles } from './styles';

export const AuthLogo = () => <Logo large style={styles.logo} />;

/** Small, centred text. */
export const AuthText = ({ children }: { children: string }) => (
  <VLKText style={buildTextStyles(useRealm().theme).text}>{children}</VLKText>
);

interface Props {
  /** Shown in upper case. */
  title?: string;
  description?: string;
  showLogo?: boolean;
  titleTestID?: string;
}

export function AuthHeader({ title, description, showLogo, titleTestID }: Props) {
  // The theme is read before the early return, so that the order of the hooks does not depend on
  // the props.
  const textStyles = buildTextStyles(useRealm().theme);
  // Leaves out the container too, whose style would otherwise apply to an empty view. An empty
  // string counts as missing; the `!!` below keeps it from being rendered as bare text.
  if (!title && !description && !showLogo) return null;
  return (
    <View style={styles.header}>
      {showLogo && <AuthLogo />}
      {!!title && (
        <VLKText role="heading" style={textStyles.title} testID={titleTestID}>
          {title.toUpperCase()}
        </VLKText>
      )}
      {!!description && <AuthText>{description}</AuthText>}
    </View>
  );
}

/**
 * Needs no props, since both texts are labels.
 */
export function WelcomeText() {
  const textStyles = buildTextStyles(useRealm().theme);
  return (
    <View style={styles.header}>
      <VLKText role="heading" style={textStyles.hero} testID={TestIDs.WELCOME_SCREEN_TEXT}>
        {getLabel('signUpSplashHero').toUpperCase()}
      </VLKText>
      <VLKText style={textStyles.subtitle}>{getLabel('signUpSplashSub')}</VLKText>
    </View>
  );
}
