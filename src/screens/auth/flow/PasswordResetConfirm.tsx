/*
 * Tells the user to look for the reset e-mail and offers one button that leaves the reset. Its
 * label and target both come from the reset props that the earlier screens passed along.
 */
import type { Screens } from '@/config/screens';
import { TestIDs } from '@/config/testIDs';
import { NavigationWrapper, type ScreenComponentProps } from '@/navigation';
import { getLabel } from '@/services/translations';
import { AuthenticationContainer } from './AuthenticationContainer';

type Props = ScreenComponentProps<typeof Screens.NEW_PASSWORD_RESET_CONFIRM>;

export const PasswordResetConfirm = ({ componentId, passwordResetProps }: Props) => (
  <AuthenticationContainer
    componentId={componentId}
    headerTitle={getLabel('checkYourInbox')}
    headerDescription={getLabel('resetPasswordInstructions')}
    customCTA={{
      text: getLabel(passwordResetProps?.passwordResetConfirmButtonLabel ?? 'back'),
      // Popping to the given screen skips the reset form in between. Without reset props the
      // button reads 'back' and goes to the root of the stack.
      onPress: () =>
        passwordResetProps
          ? NavigationWrapper.popTo(passwordResetProps.componentIdToPopTo)
          : NavigationWrapper.popToRoot(componentId),
      testID: TestIDs.PASSWORD_RESET_CONFIRM_BUTTON,
    }}
  />
);
