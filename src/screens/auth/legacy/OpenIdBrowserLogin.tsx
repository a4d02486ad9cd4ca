/*
 * Connects the shared OpenID browser to the legacy login, passing the parameters it obtains to
 * linkOrLogin as an OpenID social login.
 */
import { LegacyAuthService } from '@/auth/legacy';
import { AuthenticationProviderNames } from '@/config/realm';
import type { Screens } from '@/config/screens';
import type { ScreenComponentProps } from '@/navigation';
import { OpenIdBrowser } from '../openId/OpenIdBrowser';

type Props = ScreenComponentProps<typeof Screens.LOGIN_OPEN_ID>;

/**
 * The close button is left out when this screen is the navigation root, where no earlier screen
 * lies beneath it.
 */
export const OpenIdBrowserLogin = ({ componentId, navigationType, provider, link }: Props) => (
  <OpenIdBrowser
    componentId={componentId}
    provider={provider}
    link={link}
    showCloseButton={navigationType !== 'root'}
    signIn={socialLoginParams =>
      LegacyAuthService.linkOrLogin(componentId, {
        socialLoginProvider: AuthenticationProviderNames.OPEN_ID,
        socialLoginParams,
      })
    }
    dismissOnFailure
  />
);
