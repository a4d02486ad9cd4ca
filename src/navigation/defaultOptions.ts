/*
 * Builds the options that screens inherit unless they set their own, and hands them to the
 * navigation platform in one call. Colours and fonts come from the loaded theme if there is one,
 * and otherwise mostly from the realm document built into the app. Reading direction, language and
 * labels are read from the store and translations during the call, so a later change needs another
 * call.
 */
import { tint } from '@/assets/colours';
import { BOLD } from '@/config/boldWeight';
import { builtInRealmDocument } from '@/config/realm';
import { TestIDs } from '@/config/testIDs';
import { navigation } from '@/platform/navigation';
import { getFontName, type RealmTheme } from '@/services/realm';
import { getLabel, getLanguage } from '@/services/translations';
import { getStore } from '@/store';
import { getIsRightToLeft } from '@/store/language/selectors';
import { OrientationManager } from './OrientationManager';

const WHITE = '#FFFFFF';
/**
 * Stands in for the theme until it has loaded.
 */
const { BG_COLOR, PRIMARY_COLOR, PRIMARY_FONT_URL } = builtInRealmDocument.settings;

/** Sets the default options of all screens, in the realm's colours once its theme has loaded. */
export function setDefaultNavigationOptions(theme?: RealmTheme) {
  // `||` also skips an empty colour, so there is always a background, black at worst.
  const backgroundColor = theme?.colors.background || BG_COLOR || '#000000';
  const selected = theme?.colors.primary ?? PRIMARY_COLOR;

  // The top bar is transparent and drawn over the content. The title falls back to the built-in
  // font, but the tab font stays undefined without a theme. A language such as `ar_AE` is passed
  // on as `ar-AE`.
  navigation.setDefaultOptions({
    statusBar: { backgroundColor },
    layout: {
      direction: getIsRightToLeft(getStore().getState()) ? 'rtl' : 'ltr',
      language: getLanguage().replace('_', '-'),
      backgroundColor,
      componentBackgroundColor: 'transparent',
      orientation: OrientationManager.defaultOrientation,
    },
    modal: { presentation: 'fullScreen' },
    topBar: {
      visible: true,
      drawBehind: true,
      background: { color: 'transparent' },
      title: {
        fontSize: 16,
        color: WHITE,
        fontFamily: theme?.fonts.primaryName ?? getFontName(PRIMARY_FONT_URL),
      },
      backButton: {
        color: WHITE,
        testID: TestIDs.BACK_BUTTON,
        accessibilityLabel: getLabel('back'),
      },
      testID: TestIDs.TOP_BAR_TITLE,
    },
    bottomTabs: { backgroundColor: tint(backgroundColor) },
    bottomTab: {
      fontSize: 10,
      fontFamily: theme?.fonts.secondaryName,
      fontWeight: BOLD,
      color: WHITE,
      iconColor: WHITE,
      selectedTextColor: selected,
      selectedIconColor: selected,
    },
    sideMenu: { enabled: false },
    failure: {
      message: getLabel('sorrySomethingWentWrong'),
      back: getLabel('back'),
      retry: getLabel('retryButton'),
    },
  });
}
