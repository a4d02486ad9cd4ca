/*
 * Runs the provider's sign-in in the browser component and hands the resulting parameters to the
 * session, which logs in or moves on to account linking. Without a provider it renders nothing.
 */
import { session } from '@/auth/flow';
import type { Screens } from '@/config/screens';
import type { ScreenComponentProps } from '@/navigation';
import { OpenIdBrowser } from '../openId/OpenIdBrowser';

type Props = ScreenComponentProps<typeof Screens.NEW_LOGIN_OPEN_ID>;

export const OpenIdBrowserLogin = ({ componentId, provider, link }: Props) =>
  provider && (
    <OpenIdBrowser
      componentId={componentId}
      provider={provider}
      link={link}
      showCloseButton
      signIn={params => session.loginOrNavigateToLinking(componentId, { provider, params })}
    />
  );
