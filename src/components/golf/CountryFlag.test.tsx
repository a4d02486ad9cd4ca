/*
 * Checks the URLs that a flag requests as its images fail one after another.
 */
import { act, screen } from '@testing-library/react-native';
import { Image } from 'expo-image';
import { renderInApp } from '@/testing/renderInApp';
import { CountryFlag } from './CountryFlag';

test('a flag without an image falls back to its country, once', async () => {
  await renderInApp(<CountryFlag countryCode="WAL" fallbackCode="GBR" />, {
    realm: { domains: ['golf.example'] },
  });
  // The second GBR follows a failure of the fallback itself: the code stays the same, so no
  // further image is tried.
  for (const code of ['WAL', 'GBR', 'GBR']) {
    const { source, onError } = screen.UNSAFE_getByType(Image).props;
    expect(source.uri).toBe(`https://golf.example/assets/img/flags/PNG/2x/${code}@2x.png`);
    await act(onError);
  }
});
