import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { alert } from '@/platform/alert/index.scripted';
import { links } from '@/platform/links/index.scripted';
import { getTexts } from '@/testing/getTexts';
import { renderInApp } from '@/testing/renderInApp';
import { Markdown } from '.';

beforeEach(() => {
  links.opened.length = 0;
  alert.shown.length = 0;
});

test.each([
  ['gallery', 'whatsapp://send', ['whatsapp://send']],
  ['gallery', 'blob:x', ['Cannot open the page because the address is invalid']],
  [undefined, 'mailto:help@velk.example', []],
])('on the screen %p, a tap on a link to %s leads to %j', async (componentId, link, results) => {
  const source = `[Write to us](${link})`;
  await renderInApp(<Markdown componentId={componentId}>{source}</Markdown>);
  const text = await screen.findByRole('link');
  await act(async () => fireEvent.press(text));
  expect([...links.opened, ...alert.shown.map(({ title }) => title)]).toEqual(results);
});

test('HTML and script URLs are rendered as text', async () => {
  const source = '<b onclick="run()">Bold</b> [run](javascript:run())';
  await renderInApp(<Markdown componentId="gallery">{source}</Markdown>);
  expect(await screen.findByText(source)).toBeOnTheScreen();
  expect(screen.queryByRole('link')).toBeNull();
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
