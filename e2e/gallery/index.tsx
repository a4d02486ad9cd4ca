// Shows components in their states: e2e/gallery/show.mts makes pictures of it.
import { registerRootComponent } from 'expo';
import { ScrollView } from 'react-native';
import { Provider } from 'react-redux';
import { withProviders } from '../../src/screens/withProviders';
import { DependencyManager } from '../../src/services/dependencyManager';
import { selectedLanguage } from '../../src/services/translations';
import { getStore } from '../../src/store';
import { LanguageActionTypes } from '../../src/store/language/actions';
import { pages } from './pages';

const address = new URLSearchParams(location.search);
const Page = pages[address.get('page') ?? ''] ?? (() => null);

const Gallery = () => (
  <ScrollView
    style={{ backgroundColor: '#000000' }}
    contentContainerStyle={{ padding: 16, gap: 16 }}
  >
    <Page />
  </ScrollView>
);

async function start() {
  const store = getStore();
  selectedLanguage.fill(() => store.getState().services.language);
  await DependencyManager.setup();
  store.dispatch({
    type: LanguageActionTypes.UPDATE_LANGUAGE,
    setLanguage: address.get('language') ?? 'en_US',
  });
  registerRootComponent(withProviders(Gallery, Provider, store));
}

start();
