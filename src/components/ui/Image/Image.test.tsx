/*
 * Checks how sizes are written into image URLs, how each kind of source is resolved, and when
 * `ProgressiveImage` shows its placeholder. The first two are tables of plain function calls. The
 * placeholder tests render the component, fire the image's events by hand and read the resulting
 * opacity from the tree. Their fade duration of 0 makes each change immediate, so no timer has to
 * be advanced.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';
import { renderInApp } from '@/testing/renderInApp';
import { generateImageUrlWithDimension, getImageSource, ProgressiveImage } from '.';

const IMAGE_URL = 'https://images.test/original/original.jpg';

// Fractions are cut off, so 300.7 by 168.9 is requested as 300x168, and a missing height becomes
// AUTO. A URL without "original" comes back unchanged.
test.each([
  [IMAGE_URL, 300.7, 168.9, 'https://images.test/300x168/original.jpg'],
  [IMAGE_URL, 150, undefined, 'https://images.test/150xAUTO/original.jpg'],
  [IMAGE_URL, 0, '', 'https://images.test/0x/original.jpg'],
  ['https://images.test/a.jpg', 1, 1, 'https://images.test/a.jpg'],
  ['', 1, 1, undefined],
] as const)('%s at %p by %p is requested as %p', (url, width, height, expected) => {
  expect(generateImageUrlWithDimension(url, width, height)).toBe(expected);
});

// Each row asks for 20 by 10, but only the single remote image gets that size. The file named
// "original.png" shows that local URLs are not rewritten, and `cache` that other fields survive.
test.each([
  ['a bundled image', 7, 7],
  ['a file of the theme', '/files/velk/logo.png', { uri: 'file:///files/velk/logo.png' }],
  ['a file', { uri: 'file:///original.png' }, { uri: 'file:///original.png' }],
  [
    'a remote image',
    { uri: IMAGE_URL, cache: 'reload' as const },
    { uri: 'https://images.test/20x10/original.jpg', cache: 'reload' },
  ],
  [
    'a list of sources, which ignores the size',
    [{ uri: IMAGE_URL }],
    [{ uri: 'https://images.test/AUTOxAUTO/original.jpg' }],
  ],
])('%s is resolved', (_, source, resolved) => {
  expect(getImageSource({ source, width: 20, height: 10 })).toEqual(resolved);
});

describe('the placeholder of an image', () => {
  const show = (uri: string) =>
    renderInApp(<ProgressiveImage source={{ uri }} placeholder={7} fadeDuration={0} />);
  // The placeholder is rendered after the image, so it is the last match. When it is alone, both
  // positions find it.
  const [IMAGE, PLACEHOLDER] = [0, -1];
  const image = (place: number) => {
    const found = screen.UNSAFE_getAllByType(Image).at(place);
    if (!found) throw new Error('No image was rendered');
    return found;
  };
  // Climbs to the nearest ancestor that sets an opacity. The JSON round trip turns an
  // `Animated.Value` into its current number.
  const opacity = () => {
    let view = image(PLACEHOLDER).parent;
    while (view && StyleSheet.flatten(view.props.style)?.opacity === undefined) view = view.parent;
    return JSON.parse(JSON.stringify(StyleSheet.flatten(view?.props.style).opacity));
  };

  test('covers it while it loads and after an error', async () => {
    await show(IMAGE_URL);
    expect(opacity()).toBe(0);
    fireEvent(image(IMAGE), 'progress', { loaded: 0, total: 10 });
    expect(opacity()).toBe(1);
    fireEvent(image(IMAGE), 'load');
    expect(opacity()).toBe(0);
    fireEvent(image(IMAGE), 'error');
    expect(opacity()).toBe(1);
  });

  test('is shown alone without a URL', async () => {
    await show('');
    expect(screen.UNSAFE_getAllByType(Image)).toHaveLength(1);
    expect(opacity()).toBe(1);
  });
});
