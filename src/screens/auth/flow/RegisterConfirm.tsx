/*
 * Tells a newly registered user to open the activation e-mail and offers the login form as the
 * next step. The provider used for the sign-up is passed on to that form.
 */
import { areGuestsAllowed } from '@/auth';
import { navigateInAuthFlow } from '@/auth/flow';
import { Screens } from '@/config/screens';
import type { ScreenComponentProps } from '@/navigation';
import { getLabel } from '@/services/translations';
import { AuthenticationContainer } from './AuthenticationContainer';

type Props = ScreenComponentProps<typeof Screens.NEW_REGISTER_CONFIRM>;

export const RegisterConfirm = ({ componentId, provider }: Props) => (
  <AuthenticationContainer
    componentId={componentId}
    headerTitle={getLabel('checkYourInbox')}
    headerDescription={getLabel('activateAccountInstructions').toUpperCase()}
    customCTA={{
      text: getLabel('login'),
      // Replacing takes this confirmation off the stack, so going back from the login does not
      // return to it.
      onPress: () =>
        navigateInAuthFlow({
          componentId,
          type: 'replace',
          screen: Screens.NEW_LOGIN,
          passProps: { provider },
        }),
    }}
    showCancel={areGuestsAllowed()}
  />
);
