// A gallery of components in their states; show.mts takes screenshots of it.
import { registerRootComponent } from 'expo';
import { ScrollView } from 'react-native';
import { Provider } from 'react-redux';
import { wire } from '@/app/wiring';
import { useLayout } from '@/components/contexts/LayoutContext';
import * as sheets from '@/components/shell/ActionSheet';
import { AppScreenState } from '@/config/screens';
import * as commands from '@/navigation';
import { buildRootLayout, setDefaultNavigationOptions } from '@/navigation';
import { navigation, startNavigation } from '@/platform/navigation';
import { AppFrame } from '@/platform/navigation/views/AppFrame';
import { registerScreens } from '@/screens/registerScreens';
import { withProviders } from '@/screens/withProviders';
import { DependencyManager } from '@/services/dependencyManager';
import { en_US } from '@/services/translations/en_US';
import { type AppStore, getStore } from '@/store';
import '@/store/lateSlices';
import { LanguageActionTypes } from '@/store/language/actions';
import { pages } from './pages';

const query = new URLSearchParams(location.search);
const page = query.get('page') ?? '';
/**
 * An unknown name gives a component that renders nothing. That is also the case for `shell`, but
 * `start` handles it before `Page` is ever used.
 */
const Page = pages[page] ?? (() => null);

const Gallery = () => (
  <AppFrame direction={useLayout().isRTL ? 'rtl' : 'ltr'} backgroundColor="#000000">
    <ScrollView contentContainerStyle={{ padding: 16, gap: 16 }}>
      <Page />
    </ScrollView>
  </AppFrame>
);

/**
 * Prepares the store and the services before anything is rendered, then shows either the whole
 * shell or a single gallery page.
 */
async function start() {
  const store = getStore();
  wire();
  await DependencyManager.setup();
  // Awaited before rendering, since `showShell` reads the theme from the realm data.
  await DependencyManager.getInstance()?.realmService.fetch();
  store.dispatch({
    type: LanguageActionTypes.UPDATE_LANGUAGE,
    setLanguage: query.get('language') ?? 'en_US',
  });
  // The built-in labels are the English ones whatever `language` says, so they are there without a
  // request.
  store.dispatch({ type: LanguageActionTypes.BUILT_IN_LABELS_LOADED, labels: en_US });
  if (page === 'shell') await showShell(store);
  else registerRootComponent(withProviders(Gallery, Provider, store));
}

/** Shows the app shell with the realm's tabs, and exposes `commands` to the console. */
async function showShell(store: AppStore) {
  // The order matters: screens and default options are in place before navigation starts, and the
  // root is set last.
  registerScreens(Provider, store);
  setDefaultNavigationOptions(DependencyManager.getRealmData()?.theme);
  startNavigation();
  await navigation.setRoot(buildRootLayout(AppScreenState.APP));
  // Assigned after `setRoot` resolves, so a script that finds `commands` can count on a root. If
  // both modules export the same name, the one from `sheets` wins.
  Object.assign(globalThis, { commands: { ...commands, ...sheets }, store });
}

start();
