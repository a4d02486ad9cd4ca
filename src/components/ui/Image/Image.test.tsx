import { fireEvent, screen } from '@testing-library/react-native';
import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';
import { renderInApp } from '@/testing/renderInApp';
import { generateImageUrlWithDimension, getImageSource, ProgressiveImage } from '.';

const ADDRESS = 'https://pictures.test/original/original.jpg';

test.each([
  [ADDRESS, 300.7, 168.9, 'https://pictures.test/300x168/original.jpg'],
  [ADDRESS, 150, undefined, 'https://pictures.test/150xAUTO/original.jpg'],
  [ADDRESS, 0, '', 'https://pictures.test/0x/original.jpg'],
  ['https://pictures.test/a.jpg', 1, 1, 'https://pictures.test/a.jpg'],
  ['', 1, 1, undefined],
] as const)('%s at %p by %p is asked for as %p', (url, width, height, asked) => {
  expect(generateImageUrlWithDimension(url, width, height)).toBe(asked);
});

test.each([
  ['a picture of the app', 7, 7],
  ['a file of the theme', '/files/velk/logo.png', { uri: 'file:///files/velk/logo.png' }],
  ['a file', { uri: 'file:///original.png' }, { uri: 'file:///original.png' }],
  [
    'a remote picture',
    { uri: ADDRESS, cache: 'reload' as const },
    { uri: 'https://pictures.test/20x10/original.jpg', cache: 'reload' },
  ],
  [
    'a list, whose pictures have no size of their own',
    [{ uri: ADDRESS }],
    [{ uri: 'https://pictures.test/AUTOxAUTO/original.jpg' }],
  ],
])('%s is resolved', (_, source, resolved) => {
  expect(getImageSource({ source, width: 20, height: 10 })).toEqual(resolved);
});

describe('the placeholder of a picture', () => {
  const show = (uri: string) =>
    renderInApp(<ProgressiveImage source={{ uri }} placeholder={7} fadeDuration={0} />);
  const [PICTURE, PLACEHOLDER] = [0, -1];
  const picture = (place: number) => {
    const found = screen.UNSAFE_getAllByType(Image).at(place);
    if (!found) throw new Error('There is no picture');
    return found;
  };
  const opacity = () => {
    let view = picture(PLACEHOLDER).parent;
    while (view && StyleSheet.flatten(view.props.style)?.opacity === undefined) view = view.parent;
    return JSON.parse(JSON.stringify(StyleSheet.flatten(view?.props.style).opacity));
  };

  test('covers it from the first byte to the last, and again when it cannot be had', async () => {
    await show(ADDRESS);
    expect(opacity()).toBe(0);
    fireEvent(picture(PICTURE), 'progress', { loaded: 0, total: 10 });
    expect(opacity()).toBe(1);
    fireEvent(picture(PICTURE), 'load');
    expect(opacity()).toBe(0);
    fireEvent(picture(PICTURE), 'error');
    expect(opacity()).toBe(1);
  });

  test('stands alone without an address', async () => {
    await show('');
    expect(screen.UNSAFE_getAllByType(Image)).toHaveLength(1);
    expect(opacity()).toBe(1);
  });
});
