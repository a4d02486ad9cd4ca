import type { ComponentType, ReactElement } from 'react';
import type { ConsentPromptField, SocialProvider } from '@/api/authentication';
import type { ContentId } from '@/api/contentModel';
import type { LegacyAccountLink } from '@/api/legacyAuth';
import type { SocialLoginParams } from '@/api/socialSignIn';
import type { AuthenticationProvider, RealmLanguage } from '@/config/realm';
import type { Screens } from '@/config/screens';
import type { WebPageState } from '@/platform/webPage/types';
import type { ConsentValue } from '@/store/authentication/types';
import type { CurrentVideo } from '@/store/video/types';

/** The props that callers pass to each screen. A screen without an entry takes none. */
export interface ScreenProps {
  // Shell
  [Screens.ACTION_SHEET]: ActionSheetOptions & {
    EmbeddedComponent: ComponentType<ActionSheetContentProps>;
    animateLayoutChanges?: boolean;
  };
  [Screens.NAVBAR_ICON_BUTTON]: {
    icon: string;
    /** The accessibility label. */
    label?: string;
    onPress: () => void;
    height?: number;
    width?: number;
  };
  [Screens.NAVBAR_LIVE_BUTTON]: { parentComponentId: string };
  [Screens.SPLASH]: {
    /** How long the overlay stays when it has no animation, in milliseconds. */
    delay?: number;
    showInitialAnimation?: boolean;
    showThemeSetup?: boolean;
  };
  [Screens.TOAST]: { message: string; duration?: 'SHORT' | 'LONG' };
  [Screens.TOOLTIP]: {
    Component?: ReactElement;
    /** The anchor's frame in the window. The tooltip sits on its top edge. */
    x?: number;
    y?: number;
    width?: number;
    height?: number;
    onPress?: () => void;
  };

  // Browse
  [Screens.CUSTOM_SECTION]: { section: string };
  [Screens.EMBEDDED_WEB_PAGE]: { link?: string };
  [Screens.NEWS_ITEM]: { itemId: ContentId; feedName?: string };
  [Screens.PLAYLIST]: {
    playlistInfo: { id: ContentId; type: string; accessLevel?: string; title?: string };
    sessionId: string;
  };
  [Screens.SEARCH]: { initialQuery?: string };
  [Screens.SEASON]: { seasonId: ContentId };
  [Screens.WATCHLIST]: { watchlistExternalId: number };
  [Screens.WEB_BROWSER]: {
    link: string;
    /** Lets the opener follow the page's navigation and close the browser. */
    onNavigationStateChange?: (state: WebPageState, close: () => void) => void;
  };

  // Account
  [Screens.LANGUAGES_PAGE]: { availableLanguages: RealmLanguage[] };
  [Screens.PARTITIONS]: { partitionMappingKey?: string };
  [Screens.PREFERENCES_SELECTION]: {
    options?: { id: string; label: string; description?: string }[];
    selectedOption?: string;
    onSelect: (id: string) => void;
  };

  // Video
  [Screens.VIDEO]: { sessionId: string; eventInfo: Pick<CurrentVideo, 'id' | 'type'> };

  // Flow-based sign-in
  [Screens.AUTH_OPTIONS]: AuthFlowProps;
  [Screens.NEW_ACCOUNT_LINKING]: {
    accountLink: { provider: SocialProvider; params: SocialLoginParams };
  };
  [Screens.NEW_CONSENT_POPUP]: { onSubmit: () => void };
  [Screens.NEW_LOGIN]: AuthFlowProps;
  [Screens.NEW_LOGIN_OPEN_ID]: AuthFlowProps & { link?: string };
  [Screens.NEW_PASSWORD_RESET]: AuthFlowProps & { passwordResetProps?: PasswordResetProps };
  [Screens.NEW_PASSWORD_RESET_CONFIRM]: ScreenProps[typeof Screens.NEW_PASSWORD_RESET];
  [Screens.NEW_REGISTER]: AuthFlowProps;
  [Screens.NEW_REGISTER_CONFIRM]: AuthFlowProps;
  [Screens.NEW_WELCOME]: AuthFlowProps;

  // Combat sports
  [Screens.ATHLETE_PROFILE]: { id: ContentId; externalId?: ContentId };
  [Screens.FIGHTER_STATS]: { id1: ContentId; id2: ContentId; withExternalIds?: boolean };

  // Football
  [Screens.MATCH_TRACK_SELECTION]: { matchId?: ContentId };

  // Fight statistics
  [Screens.LIVE_STAT_EVENT]: { eventId: ContentId };
  [Screens.LIVE_STAT_FIGHT_STAT]: {
    eventId: ContentId;
    fightId: ContentId;
    /** Whether the fight was live when the screen opened. */
    isLive: boolean;
  };

  // Legacy sign-in
  [Screens.ACCOUNT_LINK]: { accountLink: LegacyAccountLink };
  [Screens.CONSENT_POPUP]: {
    fields: ConsentPromptField[];
    onSubmit: (values: ConsentValue[]) => void;
  };
  [Screens.LOGIN]: { provider?: AuthenticationProvider['name'] };
  [Screens.LOGIN_OPEN_ID]: { provider: AuthenticationProvider; link?: string };
  [Screens.LOGIN_OPTIONS]: { showWelcomeScreen?: boolean };
}

interface AuthFlowProps {
  isRegister?: boolean;
  provider?: AuthenticationProvider | null;
}

/** Where the confirmation of a password reset leads back to. */
export interface PasswordResetProps {
  componentIdToPopTo: string;
  passwordResetConfirmButtonLabel: 'login' | 'finishLoggingIn';
}

export interface ActionSheetOptions {
  actionSheetTitle?: string;
  withCloseButton?: boolean;
  /** Extends the drag handle into the top of the sheet. */
  canDragTopEdge?: boolean;
}

/** The props that the action sheet adds to those of its embedded component. */
export interface ActionSheetContentProps {
  componentId: string;
  /** The callback runs after the sheet has closed. */
  onPressClose: (callback?: () => void) => void;
  width: number;
}

export type NavigationType = 'push' | 'modal' | 'overlay' | 'root';

/** The props that navigation adds. The tab props are set on the root screen of a tab only. */
export interface NavigationProps {
  componentId: string;
  /** Undefined for tab roots, the side menu and top bar components. */
  navigationType?: NavigationType;
  isBottomTab?: boolean;
  tabIndex?: number;
  tabIconName?: string;
}

/** All props that the component of a screen receives. */
export type ScreenComponentProps<Name extends Screens> = NavigationProps &
  (Name extends keyof ScreenProps ? ScreenProps[Name] : unknown);

type PassProps<Props> = Partial<Props> extends Props ? { passProps?: Props } : { passProps: Props };

/** The `passProps` field for a screen, which is optional unless the screen has required props. */
export type WithPassProps<Name extends Screens> = Name extends keyof ScreenProps
  ? PassProps<ScreenProps[Name]>
  : { passProps?: undefined };

/** A screen name paired with that screen's props. */
export type ScreenTarget =
  | { [Name in keyof ScreenProps]: { screen: Name } & WithPassProps<Name> }[keyof ScreenProps]
  | { screen: Exclude<Screens, keyof ScreenProps>; passProps?: undefined };

/** For a screen that the server or a link names at run time, whose props `tsc` cannot check. */
export const dynamicTarget = (screen: Screens, passProps?: object) =>
  ({ screen, passProps }) as ScreenTarget;
