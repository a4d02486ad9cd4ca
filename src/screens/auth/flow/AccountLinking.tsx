/*
 * Lets the user sign in to link the account, or skip the step. Both ways run through `signIn` and
 * differ only in the flag given to `session.loginAndLink`: `true` from the form and `false` from
 * the skip button. The hook and the form must receive the same flow id, because the form works on
 * the flow that the hook sets up.
 */
import { useRef, useState } from 'react';
import { session } from '@/auth/flow';
import { AuthenticationFlow, createLoginFlow } from '@/components/forms/flow';
import type { Screens } from '@/config/screens';
import { TestIDs } from '@/config/testIDs';
import type { ScreenComponentProps } from '@/navigation';
import { getLabel } from '@/services/translations';
import { Flows } from '@/store/authentication/enumerations';
import { AuthenticationContainer } from './AuthenticationContainer';
import { AuthenticationFooter } from './AuthenticationFooter';
import { useTemporaryFlow } from './useTemporaryFlow';

type Props = ScreenComponentProps<typeof Screens.NEW_ACCOUNT_LINKING>;

/** Offers to link a social account that is new to this device to an existing account. */
export function AccountLinking({ componentId, navigationType, accountLink }: Props) {
  const [isSkipping, setIsSkipping] = useState(false);
  // A ref changes at once, whereas state would still read `false` for a second press before the
  // next render.
  const isRunning = useRef(false);
  useTemporaryFlow(Flows.ACCOUNT_LINKING, flowId => createLoginFlow(accountLink.provider, flowId));

  // One attempt at a time, because a provider's code can be redeemed only once.
  const signIn = async (withCredentials: boolean) => {
    // A press during a running attempt is dropped, not queued, whichever of the two buttons it
    // comes from.
    if (isRunning.current) return;
    isRunning.current = true;
    // Puts the loading state on the skip button only when skipping.
    setIsSkipping(!withCredentials);
    await session.loginAndLink(accountLink, withCredentials);
    isRunning.current = false;
    setIsSkipping(false);
  };

  return (
    <AuthenticationContainer
      componentId={componentId}
      headerTitle={getLabel('linkExistingAccount')}
      headerDescription={getLabel('accountLinkDescription')}
      showDivider
      customCTA={{
        text: getLabel('skipThisStep'),
        onPress: () => signIn(false),
        isLoading: isSkipping,
        testID: TestIDs.SKIP_ACCOUNT_LINK,
      }}
    >
      <AuthenticationFlow
        componentId={componentId}
        navigationType={navigationType}
        flowId={Flows.ACCOUNT_LINKING}
        onSubmit={() => signIn(true)}
      />
      <AuthenticationFooter
        componentId={componentId}
        passwordResetProps={{
          componentIdToPopTo: componentId,
          passwordResetConfirmButtonLabel: 'finishLoggingIn',
        }}
      />
    </AuthenticationContainer>
  );
}
