import type { ComponentType } from 'react';
import type { ImageSourcePropType } from 'react-native';
import type { ScreenOrientation } from '@/platform/orientation/types';

export type Props = Record<string, unknown>;

/** A registered component placed in a bar. */
export interface BarComponent {
  name: string;
  passProps?: Props;
  alignment?: 'center' | 'fill';
}

/** Renders `component` if set, else `icon`. */
export interface BarButton {
  id: string;
  icon?: ImageSourcePropType;
  component?: BarComponent;
  color?: string;
  testID?: string;
  accessibilityLabel?: string;
}

interface TextStyle {
  fontFamily?: string;
  fontSize?: number;
  fontWeight?: 'normal' | 'bold' | '600';
  color?: string;
}

export interface TopBarOptions {
  visible?: boolean;
  /** The content extends under the bar. */
  drawBehind?: boolean;
  background?: { color?: string };
  title?: TextStyle & { text?: string; component?: BarComponent };
  subtitle?: { text?: string };
  leftButtons?: BarButton[];
  rightButtons?: BarButton[];
  backButton?: {
    visible?: boolean;
    color?: string;
    testID?: string;
    accessibilityLabel?: string;
  };
  testID?: string;
}

export interface Transition {
  /** Milliseconds. */
  duration: number;
  translationY?: { from: number; to: number };
  opacity?: { from: number; to: number };
}

/**
 * How a layout looks and behaves. Deep-merged in this order: the defaults, the stack's options, the
 * component's static options, its layout's options, and later `mergeOptions` calls.
 */
export interface Options {
  topBar?: TopBarOptions;
  statusBar?: {
    visible?: boolean;
    drawBehind?: boolean;
    backgroundColor?: string;
  };
  layout?: {
    backgroundColor?: string;
    componentBackgroundColor?: string;
    direction?: 'ltr' | 'rtl';
    /** A language tag such as "en-GB", by which browser screen readers choose their voice. */
    language?: string;
    /** A value other than the default overrides the app's lock while the component is visible. */
    orientation?: ScreenOrientation;
    /** iOS only. */
    autoHideHomeIndicator?: boolean;
  };
  /** Android's system navigation bar. */
  navigationBar?: { visible?: boolean };
  bottomTabs?: {
    visible?: boolean;
    backgroundColor?: string;
    currentTabIndex?: number;
  };
  bottomTab?: TextStyle & {
    text?: string;
    icon?: ImageSourcePropType;
    selectedIcon?: ImageSourcePropType;
    iconColor?: string;
    selectedIconColor?: string;
    selectedTextColor?: string;
    testID?: string;
  };
  /** While enabled, a drag from the edge opens the menu. `visible` opens or closes it once. */
  sideMenu?: { enabled?: boolean; visible?: boolean };
  overlay?: {
    /**
     * False lets touches outside the overlay's content reach the screens below. The overlay's own
     * full-screen views then need the style `pointerEvents: 'box-none'`.
     */
    interceptTouchOutside?: boolean;
  };
  /** False disables the swipe-back gesture. */
  popGesture?: boolean;
  modal?: {
    presentation?: 'fullScreen' | 'overCurrentContext';
    transition?: 'crossDissolve';
  };
  animations?: { showModal?: Transition; dismissModal?: Transition };
  /** The labels of the error view that replaces a crashed screen. */
  failure?: { message?: string; back?: string; retry?: string };
}

/** The edge of the screen from which the side menu opens. */
export type Side = 'left' | 'right';

export interface ComponentLayout {
  component: { name: string; id?: string; passProps?: Props; options?: Options };
}
export interface StackLayout {
  stack: { children: ComponentLayout[]; options?: Options };
}
/** A tab is built when it is first opened. */
interface BottomTabsLayout {
  bottomTabs: {
    id: string;
    children: StackLayout[];
    /** The tab to which Back leads from the others. */
    defaultTabIndex?: number;
    /** The default tab, unless it is set. */
    currentTabIndex?: number;
  };
}
interface SideMenuLayout {
  sideMenu: { side: Side; menu: ComponentLayout; center: BottomTabsLayout };
}
export type RootLayout = ComponentLayout | StackLayout | BottomTabsLayout | SideMenuLayout;

export type CommandName =
  | 'dismissAllModals'
  | 'dismissModal'
  | 'dismissOverlay'
  | 'pop'
  | 'popTo'
  | 'popToRoot'
  | 'push'
  | 'setStackRoot'
  | 'showModal'
  | 'showOverlay';

export interface Appearance {
  componentId: string;
  componentName: string;
  passProps?: Props;
}

export interface Subscription {
  remove(): void;
}

/** A screen may declare static options, as an object or as a function of its props. */
export type ScreenComponent = (((props: never) => unknown) | (new (props: never) => unknown)) & {
  options?: Options | ((props: Props) => Options);
  /** Rendered with the screen's props while the screen is suspended. */
  Fallback?: ScreenComponent;
};

/** A screen and its fallback, each inside the app's providers. */
export type WrappedScreen = ComponentType<Props> &
  Pick<ScreenComponent, 'options'> & { Fallback?: ComponentType<Props> };

/**
 * Commands resolve when their transition ends and reject when they are impossible; both cases emit
 * a completion event. Every component receives its `componentId` as a prop.
 */
export interface NavigationPort {
  registerComponent(name: string, component: WrappedScreen): void;
  constants(): Promise<{ bottomTabsHeight: number }>;
  setDefaultOptions(options: Options): void;
  setRoot(layout: RootLayout): Promise<void>;
  /**
   * Mounts a root unseen, so that `setRoot` with the same object only has to reveal it. Its
   * components do not appear until then. Any other layout, or none, discards it.
   */
  prepareRoot(layout: RootLayout | undefined): void;
  mergeOptions(componentId: string, options: Options): void;
  updateProps(componentId: string, props: Props): void;
  /** Whether the screen or overlay is open, and no screen covers it. */
  isOnTop(componentId: string): boolean;
  isModalOpen(): boolean;
  /** Whether the user has opened nothing but tabs, so that each stack has only its first screen. */
  isAtStart(): boolean;
  /** Undefined while the root has no tabs. */
  getSelectedTab(): number | undefined;
  /** The screens of the selected tab and of the modals, lowest first: the user sees the last one. */
  getScreens(): readonly { id: string; name: string }[];
  /** The id of each tab's first screen. Empty while the root has no tabs. */
  getTabRootIds(): readonly string[];

  push(fromId: string, layout: ComponentLayout): Promise<void>;
  pop(componentId: string): Promise<void>;
  /** Also dismisses the modals that cover the screen. */
  popTo(componentId: string): Promise<void>;
  popToRoot(componentId: string): Promise<void>;
  /** Replaces all screens of the component's stack; the last one is on top. */
  setStackRoot(componentId: string, layout: ComponentLayout | ComponentLayout[]): Promise<void>;
  showModal(layout: ComponentLayout | StackLayout): Promise<void>;
  dismissModal(componentId: string): Promise<void>;
  dismissAllModals(): Promise<void>;
  showOverlay(layout: ComponentLayout): Promise<void>;
  dismissOverlay(componentId: string): Promise<void>;
  getOverlays(): readonly { id: string; name: string }[];

  /** Fires at launch, and again when the system recreates the app's window. */
  onAppLaunched(listener: () => void): Subscription;
  onCommandCompleted(listener: (event: { commandName: CommandName }) => void): Subscription;
  onComponentDidAppear(listener: (event: Appearance) => void): Subscription;
  /** Also for a tap on the tab that is already selected. */
  onBottomTabSelected(
    listener: (event: { selectedTabIndex: number; unselectedTabIndex: number }) => void,
  ): Subscription;
  /** The events of one component. */
  bind(
    componentId: string,
    listener: {
      didAppear?(): void;
      didDisappear?(): void;
      buttonPressed?(event: { buttonId: string }): void;
    },
  ): Subscription;
}
