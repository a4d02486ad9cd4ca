import { Screens } from '@/config/screens';
import {
  type ActionSheetContentProps,
  coreNavigate,
  navigate,
  navigateToScreenOrTab,
  showActionSheet,
  showOverlay,
} from '.';

const componentId = 'home';
const Picker = (_: { options: string[] } & Pick<ActionSheetContentProps, 'width'>) => null;

// `tsc` is the assertion here: it fails when an expected error disappears. Nothing is called.
test('screen props are checked by screen name', () => {
  void (() => {
    navigate({ componentId, screen: Screens.SEASON, passProps: { seasonId: 1 } });
    navigate({ componentId, screen: Screens.SEARCH });
    showActionSheet(Picker, { options: [], withCloseButton: true });

    // @ts-expect-error misspelt prop
    navigate({ componentId, screen: Screens.SEARCH, passProps: { initalQuery: 'final' } });
    // @ts-expect-error missing props
    navigate({ componentId, screen: Screens.SEASON });
    // @ts-expect-error another screen's prop
    navigate({ componentId, screen: Screens.SEARCH, passProps: { seasonId: 1 } });
    // @ts-expect-error the screen takes no props
    coreNavigate({ componentId, screen: Screens.HOME, passProps: { section: 'news' } });
    // @ts-expect-error wrong type
    showOverlay({ screen: Screens.TOAST, passProps: { message: 7 } });
    // @ts-expect-error missing props
    navigateToScreenOrTab(Screens.CUSTOM_SECTION);
    // @ts-expect-error misspelt prop
    navigateToScreenOrTab(Screens.SEARCH, { passProps: { query: 'final' } });
    // @ts-expect-error the embedded component's prop is missing
    showActionSheet(Picker, { withCloseButton: true });
    // @ts-expect-error misspelt sheet option
    showActionSheet(Picker, { options: [], withClose: true });
  });
});
