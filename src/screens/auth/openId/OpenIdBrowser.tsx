import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { AuthenticationApi } from '@/api/authentication';
import type { OpenIdParams } from '@/api/socialSignIn';
import { images } from '@/assets/images';
import { useLayout } from '@/components/contexts/LayoutContext';
import { useBackHandler } from '@/components/hooks/useBackHandler';
import { useKeepRoot } from '@/components/hooks/useKeepRoot';
import { useScreenEvents } from '@/components/hooks/useScreenEvents';
import { useStableCallback } from '@/components/hooks/useStableCallback';
import { LoadError } from '@/components/ui/Lazy';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { WebView } from '@/components/ui/WebView';
import type { AuthenticationProvider } from '@/config/realm';
import { dismissModal } from '@/navigation';
import { navigation } from '@/platform/navigation';
import type { WebPageHandle, WebPageState } from '@/platform/webPage/types';
import { callErrorAlert } from '@/services/alerts';
import { LoggerService } from '@/services/logger';
import { getLabel } from '@/services/translations';
import { isAndroid } from '@/services/utilities';
import { readRedirect } from './readRedirect';

/** Tells the redirect page to leave the code to the app. */
const PAGE_SCRIPT = "window.velkMobile = { skipTokenExchange : 'ENABLED' }";
const USER_AGENT = isAndroid()
  ? 'Chrome/18.0.1025.133 Mobile Safari/535.19'
  : 'AppleWebKit/602.1.50 (KHTML, like Gecko) CriOS/56.0.2924.75';

interface Props {
  componentId: string;
  provider: AuthenticationProvider;
  /** The authorisation URI, which is fetched when it is missing. */
  link?: string;
  showCloseButton: boolean;
  signIn: (params: OpenIdParams) => Promise<void>;
  /** Closes the screen after a failed sign-in, instead of waiting for a new code. */
  dismissOnFailure?: boolean;
}

/** Shows the identity provider's pages until one of them carries an authorisation code. */
export function OpenIdBrowser(props: Props) {
  const [attempt, setAttempt] = useState(0);
  return <Attempt key={attempt} {...props} restart={() => setAttempt(attempt + 1)} />;
}

function Attempt({ componentId, provider, restart, ...props }: Props & { restart: () => void }) {
  const { openIdClientName = '' } = provider;
  const { link, hasFailed } = useAuthorisationLink(openIdClientName, props.link);
  useKeepRoot(link !== undefined);
  const page = useRef<WebPageHandle>(null);
  const canGoBack = useRef(false);
  const isSigningIn = useRef(false);
  const usedCode = useRef<string>(undefined);

  const [isInModal] = useState(navigation.isModalOpen);
  // Where this is the app's only way to sign in, there is nothing to return to.
  const close = () => (isInModal ? dismissModal(componentId) : restart());

  /** Returns false on the first page. */
  function goBackInPage() {
    if (canGoBack.current) page.current?.goBack();
    return canGoBack.current;
  }
  useBackHandler(componentId, goBackInPage);
  useTopBar(componentId, props.showCloseButton, buttonId => {
    if (buttonId !== 'back' || !goBackInPage()) close();
  });

  const onNavigationStateChange = useStableCallback(async (state: WebPageState) => {
    canGoBack.current = state.canGoBack;
    if (state.loading || !state.url || !link) return;
    const { code, error } = readRedirect(state.url, link);
    if (error) {
      LoggerService.logError(error);
      // Restarting after an error on the first page would loop.
      if (isInModal || state.canGoBack) close();
      return;
    }
    // The first page is the request itself, so it cannot carry the response.
    if (!state.canGoBack || code === undefined) return;
    // After a failure, or back from account linking, the user can sign in again with a new code.
    if (isSigningIn.current || code === usedCode.current) return;
    isSigningIn.current = true;
    usedCode.current = code;
    try {
      await props.signIn({ openIdClientName, authorisationCode: code });
    } catch (failure) {
      callErrorAlert(failure, 'socialAuthentication');
      if (props.dismissOnFailure) close();
    } finally {
      isSigningIn.current = false;
    }
  });

  if (hasFailed) return <LoadError onRetry={restart} fullScreen />;
  if (!link) return null;
  return (
    <WebView
      ref={page}
      link={link}
      injectedJavaScriptBeforeContentLoaded={PAGE_SCRIPT}
      userAgent={USER_AGENT}
      onNavigationStateChange={onNavigationStateChange}
    />
  );
}

function useAuthorisationLink(clientName: string, givenLink?: string) {
  const [link, setLink] = useState(givenLink);
  const [hasFailed, setHasFailed] = useState(false);
  useEffect(() => {
    if (givenLink) return;
    let isMounted = true;
    AuthenticationApi.getOpenIdAuthorisationLink(clientName)
      .then(uri => {
        if (!uri) throw new Error('LinkNotFound');
        setLink(uri);
      })
      .catch(error => {
        if (!isMounted) return;
        setHasFailed(true);
        callErrorAlert(error, 'socialAuthentication');
      });
    return () => {
      isMounted = false;
    };
  }, [clientName, givenLink]);
  return { link, hasFailed };
}

function useTopBar(componentId: string, showClose: boolean, onPress: (buttonId: string) => void) {
  const { isRTL } = useLayout();
  useScreenEvents(componentId, { buttonPressed: ({ buttonId }) => onPress(buttonId) });

  useLayoutEffect(() => {
    const button = (id: 'back' | 'close', icon: typeof images.close) => ({
      id,
      icon,
      color: StyleMetrics.WHITE_COLOR,
      accessibilityLabel: getLabel(id),
    });
    navigation.mergeOptions(componentId, {
      topBar: {
        drawBehind: false,
        background: { color: StyleMetrics.DARK_GREY_COLOR },
        leftButtons: [button('back', isRTL ? images.chevronRight : images.chevronLeft)],
        rightButtons: showClose ? [button('close', images.close)] : [],
      },
    });
  }, [componentId, isRTL, showClose]);
}
