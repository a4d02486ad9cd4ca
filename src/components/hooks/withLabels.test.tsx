import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { LanguageActionTypes } from '@/store/language/actions';
import { createTestStore } from '@/testing/createTestStore';
import { setupServices } from '@/testing/setupServices';
import { withLabels } from './withLabels';

test('a component with labels re-renders when they change', async () => {
  const store = createTestStore();
  await setupServices();
  const Greeting = withLabels()<{ name: string }>(({ getLabel, name }) => (
    <Text>{`${getLabel('cancel')}, ${name}`}</Text>
  ));
  render(
    <Provider store={store}>
      <Greeting name="Ana" />
    </Provider>,
  );
  expect(screen.getByText('Cancel, Ana')).toBeTruthy();

  act(() => {
    store.dispatch({
      type: LanguageActionTypes.GET_TRANSLATIONS_FULFILLED,
      languages: { default_locale: 'es_ES', translations: { es_ES: { cancel: 'Cancelar' } } },
    });
  });
  expect(screen.getByText('Cancelar, Ana')).toBeTruthy();
});
