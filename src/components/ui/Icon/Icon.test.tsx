/*
 * Mounts texts and icons on one page and checks them before and after the language is switched to
 * Arabic. The order matters, as the first assertions need the left-to-right start.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { withProviders } from '@/screens/withProviders';
import { getStore } from '@/store';
import { LanguageActionTypes } from '@/store/language/actions';
import { setupServices } from '@/testing/setupServices';
import { VLKText } from '../VLKText';
import { Icon } from '.';

/**
 * Dispatches to the store from `getStore`, as the provider uses, so that the mounted page reacts.
 */
const select = (setLanguage: string) =>
  getStore().dispatch({ type: LanguageActionTypes.UPDATE_LANGUAGE, setLanguage });

/**
 * The first text asks for `ltr` explicitly, so that the test can show the language overriding it.
 */
const Page = () => (
  <>
    <VLKText testID="text" style={{ writingDirection: 'ltr' }}>
      Who?
    </VLKText>
    <VLKText testID="translated">من؟</VLKText>
    <Icon icon="ArrowLeft" testID="arrow" />
    <Icon icon="Play" testID="play" />
    <Icon icon="4K" testID="badge" />
  </>
);

test('text and arrows follow the direction of the language', async () => {
  await setupServices();
  const Screen = withProviders(Page, Provider, getStore());
  render(<Screen />);
  expect(screen.getByTestId('text')).toHaveTextContent('Who?');
  expect(screen.getByTestId('badge')).toHaveTextContent('4K');
  expect(screen.getByTestId('arrow')).not.toHaveStyle({ transform: [{ scaleX: -1 }] });

  await act(async () => select('ar_AE'));
  // The embedding keeps the question mark at the end of the Latin text.
  expect(screen.getByTestId('text')).toHaveTextContent('\u200F\u202AWho?\u202C');
  // Arabic text gets only the leading right-to-left mark, without an embedding.
  expect(screen.getByTestId('translated')).toHaveTextContent('\u200Fمن؟');
  expect(screen.getByTestId('text')).toHaveStyle({ writingDirection: 'rtl' });
  expect(screen.getByTestId('arrow')).toHaveStyle({ transform: [{ scaleX: -1 }] });
  // Unlike the arrow, `Play` is not mirrored in Arabic.
  expect(screen.getByTestId('play')).not.toHaveStyle({ transform: [{ scaleX: -1 }] });
});
