// Shows components in their states: e2e/gallery/show.mts makes pictures of it.
import { registerRootComponent } from 'expo';
import { ScrollView } from 'react-native';
import { Provider } from 'react-redux';
import * as sheets from '../../src/components/ActionSheet';
import { useLayout } from '../../src/components/LayoutContext';
import { AppScreenState } from '../../src/config/screens';
import * as commands from '../../src/navigation';
import { buildRootLayout, setDefaultNavigationOptions } from '../../src/navigation';
import { navigation, startNavigation } from '../../src/platform/navigation';
import { AppFrame } from '../../src/platform/navigation/views/AppFrame';
import { registerScreens } from '../../src/screens/registerScreens';
import { withProviders } from '../../src/screens/withProviders';
import { DependencyManager } from '../../src/services/dependencyManager';
import { selectedLanguage } from '../../src/services/translations';
import { type AppStore, getStore } from '../../src/store';
import { LanguageActionTypes } from '../../src/store/language/actions';
import { pages } from './pages';

const address = new URLSearchParams(location.search);
const page = address.get('page') ?? '';
const Page = pages[page] ?? (() => null);

const Gallery = () => (
  <AppFrame direction={useLayout().isRTL ? 'rtl' : 'ltr'} backgroundColor="#000000">
    <ScrollView contentContainerStyle={{ padding: 16, gap: 16 }}>
      <Page />
    </ScrollView>
  </AppFrame>
);

async function start() {
  const store = getStore();
  selectedLanguage.fill(() => store.getState().services.language);
  await DependencyManager.setup();
  await DependencyManager.getInstance()?.realmService.fetch();
  store.dispatch({
    type: LanguageActionTypes.UPDATE_LANGUAGE,
    setLanguage: address.get('language') ?? 'en_US',
  });
  if (page === 'shell') await showShell(store);
  else registerRootComponent(withProviders(Gallery, Provider, store));
}

/** The frame around all screens, with the realm's tabs. Commands are given from the console. */
async function showShell(store: AppStore) {
  registerScreens(Provider, store);
  setDefaultNavigationOptions(DependencyManager.getRealmData()?.theme);
  startNavigation();
  await navigation.setRoot(buildRootLayout(AppScreenState.APP));
  Object.assign(globalThis, { commands: { ...commands, ...sheets }, store });
}

start();
