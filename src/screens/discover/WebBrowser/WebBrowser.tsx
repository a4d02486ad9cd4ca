import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { useScreenEvents } from '@/components/hooks/useScreenEvents';
import { WebView } from '@/components/ui/WebView';
import type { Screens } from '@/config/screens';
import { dismissModal, type ScreenComponentProps } from '@/navigation';
import { ConsentManager } from '@/services/consent';
import { CLOSE_BUTTON_ID } from './options';

type Props = ScreenComponentProps<typeof Screens.WEB_BROWSER>;

/** The in-app browser, which `openLink` shows as a modal. */
export function WebBrowser({ componentId, link, onNavigationStateChange }: Props) {
  const { colors } = useRealm().theme;
  const consentScript = useConsentScript();

  useScreenEvents(componentId, {
    buttonPressed({ buttonId }) {
      if (buttonId === CLOSE_BUTTON_ID) dismissModal(componentId);
    },
  });

  return (
    <View style={{ flex: 1, backgroundColor: colors.background }}>
      {consentScript !== undefined && (
        <WebView
          injectedJavaScriptBeforeContentLoaded={consentScript}
          link={link}
          onNavigationStateChange={state =>
            onNavigationStateChange?.(state, () => dismissModal(componentId))
          }
        />
      )}
    </View>
  );
}

const TIMEOUT_MS = 5000;

/**
 * The script that passes the user's consent to a page; undefined while it is being fetched. It is
 * empty after a failure or a timeout, so that the page still loads and asks for consent itself.
 */
function useConsentScript() {
  const [script, setScript] = useState(() =>
    ConsentManager.shouldWaitForWebViewInjectableParams() ? undefined : '',
  );
  useEffect(() => {
    if (script !== undefined) return;
    // Only the first result is used: a late script would miss the page that is already loading.
    const settle = (outcome: string) => setScript(current => current ?? outcome);
    const timer = setTimeout(() => settle(''), TIMEOUT_MS);
    ConsentManager.getWebViewInjectableParams().then(settle);
    return () => clearTimeout(timer);
  }, [script]);
  return script;
}
