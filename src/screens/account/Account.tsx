/*
 * Renders the account menu as groups of button rows, with a delete link passed to the list as its
 * child. The realm context supplies both the setting that decides whether the TV sign-in row
 * appears and the theme for the link's font. Rows are plain data, built anew on each render and
 * handed to PreferenceGroupList. A press opens another screen through navigate, with this screen's
 * componentId as the starting point.
 */
import { StyleSheet } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { useOnMount } from '@/components/hooks/useOnMount';
import { markdownModule } from '@/components/shell/Markdown';
import { ScreenWrapper } from '@/components/shell/ScreenWrapper';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { Touchable } from '@/components/ui/Touchable';
import { VLKText } from '@/components/ui/VLKText';
import { Screens } from '@/config/screens';
import { TestIDs } from '@/config/testIDs';
import { navigate, type ScreenComponentProps } from '@/navigation';
import { Analytics, AnalyticsEvents } from '@/services/analytics';
import { SupportedFeatures } from '@/services/features';
import type { RealmTheme } from '@/services/realm';
import { getLabel } from '@/services/translations';
import { PreferenceGroupList, PreferenceItemType, type PreferenceRow } from './rows';

/** The signed-in user's menu: the profile, TV sign-in and account deletion. */
export function Account({ componentId }: ScreenComponentProps<typeof Screens.ACCOUNT>) {
  const { settings, theme } = useRealm();
  const styles = buildStyles(theme);
  // The pop-up that confirms a deletion would otherwise grow when its text arrives.
  useOnMount(markdownModule.prefetch);

  const navigateToProfile = () =>
    navigate({ componentId, screen: Screens.PROFILE, title: getLabel('profile') });
  const navigateToPinLogin = () =>
    navigate({ componentId, screen: Screens.PIN_LOGIN, title: getLabel('signInOnTV') });
  // Opens as a modal, unlike the two screens above, and passes no title because DeleteAccount
  // renders its own heading. The event marks the opening of that modal; a completed deletion is
  // reported separately by useDeleteAccount.
  const navigateToDeleteAccount = () => {
    navigate({ componentId, screen: Screens.DELETE_ACCOUNT, type: 'modal' });
    Analytics.track(AnalyticsEvents.AccountEvents.DELETE_STARTED);
  };

  // Each inner array is one group. The default of false covers settings that leave pinLoginEnabled
  // undefined, so the TV row stays out.
  function generateOptions(pinLoginEnabled = false): PreferenceRow[][] {
    const profile = {
      key: 'profile',
      type: PreferenceItemType.BUTTON,
      title: getLabel('profile'),
      onPress: navigateToProfile,
      testID: TestIDs.NAVIGATE_TO_PROFILE_SCREEN,
    };
    const pinLogin = {
      key: 'pinLogin',
      type: PreferenceItemType.BUTTON,
      title: getLabel('signInOnTV'),
      onPress: navigateToPinLogin,
      testID: TestIDs.NAVIGATE_TO_PIN_LOGIN,
    };
    // The feature config and the realm must both agree: enablePinLogin true with pinLoginEnabled
    // false still gives [[profile]].
    const hasPinLogin = SupportedFeatures.config.enablePinLogin && pinLoginEnabled;
    return hasPinLogin ? [[profile], [pinLogin]] : [[profile]];
  }

  return (
    <ScreenWrapper componentId={componentId} testID={TestIDs.ACCOUNT_SCREEN}>
      <PreferenceGroupList optionGroups={generateOptions(settings.pinLoginEnabled)}>
        <Touchable
          onPress={navigateToDeleteAccount}
          accessibilityRole="button"
          style={styles.deleteButton}
          testID={TestIDs.NAVIGATE_TO_DELETE_ACCOUNT}
        >
          <VLKText style={styles.deleteText}>{getLabel('deleteAccount')}</VLKText>
        </Touchable>
      </PreferenceGroupList>
    </ScreenWrapper>
  );
}

/**
 * A function of the theme because the font differs by realm. The minimum height gives the small
 * text a taller press area.
 */
const buildStyles = ({ fonts }: RealmTheme) =>
  StyleSheet.create({
    deleteButton: {
      minHeight: 44,
      alignSelf: 'center',
      justifyContent: 'center',
      paddingHorizontal: StyleMetrics.GUTTER,
    },
    deleteText: {
      color: StyleMetrics.GREY_COLOR,
      fontFamily: fonts.secondaryName,
      fontSize: StyleMetrics.FONT_SIZE_SMALL,
      textDecorationLine: 'underline',
    },
  });
