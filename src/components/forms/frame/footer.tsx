/*
 * Renders the buttons, links and divider that go with the sign-in forms. The exported links supply
 * a label, a test ID and sometimes an action, and leave the touch area, role and text styles to
 * `TextLink`. `TextLink` and the divider rebuild their text styles from the realm's theme on each
 * render, while the layout styles are shared constants.
 */
import { type ComponentProps, memo } from 'react';
import { Text, View } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { Button } from '@/components/ui/Button';
import { ButtonRow } from '@/components/ui/ButtonRow';
import { Divider } from '@/components/ui/Divider';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { Touchable } from '@/components/ui/Touchable';
import { VLKText } from '@/components/ui/VLKText';
import { TestIDs } from '@/config/testIDs';
import { getLabel } from '@/services/translations';
import { buildTextStyles, styles } from './styles';

/** A full-width button, which is primary unless `secondary` is set. */
export const MainButton = memo((props: ComponentProps<typeof Button>) => (
  <ButtonRow style={styles.button}>
    <Button primary={!props.secondary} fullWidth {...props} />
  </ButtonRow>
));

export function FooterDivider({ text }: { text?: string }) {
  const textStyles = buildTextStyles(useRealm().theme);
  return (
    <View style={styles.divider}>
      <Divider style={styles.dividerLine}>
        {text && <VLKText style={[textStyles.text, textStyles.dividerText]}>{text}</VLKText>}
      </Divider>
    </View>
  );
}

interface LinkProps {
  onPress: () => void;
}

interface TextLinkProps extends LinkProps {
  text: string;
  /** Follows the text, in bold upper case. */
  action?: string;
  testID: string;
}

/**
 * The rest props are `onPress` and `testID`; they are spread first, so the hit slop, role and
 * style set here take precedence. The action is nested in the outer text and inherits its size and
 * colour, so that the two wrap as one sentence. The space that separates them is part of the
 * nested text: an action of "Sign up" is drawn as " SIGN UP". An empty action renders nothing.
 */
function TextLink({ text, action, ...props }: TextLinkProps) {
  const textStyles = buildTextStyles(useRealm().theme);
  return (
    <Touchable
      {...props}
      hitSlop={StyleMetrics.HIT_SLOP}
      accessibilityRole="button"
      style={styles.link}
    >
      <VLKText style={textStyles.text}>
        {text}
        {!!action && <Text style={textStyles.bold}> {action.toUpperCase()}</Text>}
      </VLKText>
    </Touchable>
  );
}

export const ForgotPasswordLink = ({ onPress }: LinkProps) => (
  <TextLink
    text={getLabel('forgotPassword')}
    onPress={onPress}
    testID={TestIDs.NAVIGATE_TO_FORGOT_PASSWORD_SCREEN}
  />
);

export const SignUpLink = ({ onPress }: LinkProps) => (
  <TextLink
    text={getLabel('dontHaveAnAccount')}
    action={getLabel('signUp')}
    onPress={onPress}
    testID={TestIDs.NAVIGATE_TO_SIGN_UP_SCREEN}
  />
);

export const LoginLink = ({ onPress }: LinkProps) => (
  <TextLink
    text={getLabel('alreadyHaveAnAccount')}
    action={getLabel('login')}
    onPress={onPress}
    testID={TestIDs.NAVIGATE_TO_SIGN_IN_SCREEN}
  />
);

export const CancelLink = ({ onPress }: LinkProps) => (
  <TextLink text={getLabel('cancel')} onPress={onPress} testID={TestIDs.CANCEL_BUTTON} />
);
