import { View } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { useScreenEvents } from '@/components/hooks/useScreenEvents';
import { WebView } from '@/components/ui/WebView';
import type { Screens } from '@/config/screens';
import { dismissModal, type ScreenComponentProps } from '@/navigation';
import { CLOSE_BUTTON_ID } from './options';
import { useConsentScript } from './useConsentScript';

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
