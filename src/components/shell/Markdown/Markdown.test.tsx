import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { links } from '@/platform/links/index.scripted';
import { getTexts } from '@/testing/getTexts';
import { renderInApp } from '@/testing/renderInApp';
import { Markdown } from '.';

beforeEach(() => {
  links.opened.length = 0;
});

test.each([
  ['gallery', ['mailto:help@velk.example']],
  [undefined, []],
])('a link on the screen %p opens %p', async (componentId, opened) => {
  const source = '[Write to us](mailto:help@velk.example)';
  await renderInApp(<Markdown componentId={componentId}>{source}</Markdown>);
  fireEvent.press(await screen.findByRole('link'));
  await waitFor(() => expect(links.opened).toEqual(opened));
});

test('HTML and script URLs are rendered as text', async () => {
  const source = '<b onclick="run()">Bold</b> [run](javascript:run())';
  await renderInApp(<Markdown componentId="gallery">{source}</Markdown>);
  expect(await screen.findByText(source)).toBeOnTheScreen();
  expect(screen.queryByRole('link')).toBeNull();
});

test('only links to the web, mail, a phone number or the app itself can be pressed', async () => {
  const source =
    '[web](HTTPS://velk.example) [tel](tel:1) [app](ostrel://news) [other](intent://x)';
  await renderInApp(<Markdown componentId="gallery">{source}</Markdown>);
  expect(await screen.findAllByRole('link')).toHaveLength(3);
  expect(screen.queryByRole('link', { name: 'other' })).toBeNull();
});

test('a caller can replace the style and the renderer of an element', async () => {
  const source = 'Before ![a cup](https://velk.example/cup.jpg)\n\n- Point';
  await renderInApp(
    <Markdown
      style={{ paragraph: { color: '#000000' } }}
      rules={{ image: ({ token }) => <Text>{`Image of ${token.content}`}</Text> }}
    >
      {source}
    </Markdown>,
  );
  expect(await screen.findByText('Before ')).toHaveStyle({ color: '#000000' });
  expect(screen.getByText('Point')).toHaveStyle({ color: '#FFFFFF' });
  expect(getTexts()).toContain('Image of a cup');
});
