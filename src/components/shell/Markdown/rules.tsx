import { Fragment, type ReactNode } from 'react';
import { Text, type TextStyle, View } from 'react-native';
import { Touchable } from '@/components/ui/Touchable';
import { VLKText } from '@/components/ui/VLKText';
import { MAX_ARTICLE_FONT_SCALE } from '@/config/maxFontScale';
import { MarkdownImage } from './MarkdownImage';
import type { Element } from './parseMarkdown';
import { splitStyle } from './splitStyle';
import type { RoleStyles } from './styles';

interface Context {
  rules: Rules;
  styles: RoleStyles;
  /** The text style inherited from the enclosing elements. */
  text: TextStyle;
  open: (link: string) => void;
  /** The last child of a block has no bottom margin. */
  isLastChild?: boolean;
}

const READING_SCALE = { maxFontSizeMultiplier: MAX_ARTICLE_FONT_SCALE };

export type Rules = Record<string, (element: Element, context: Context) => ReactNode>;

export const renderElements = (elements: Element[], context: Context): ReactNode =>
  elements.map(element => (
    <Fragment key={element.key}>{context.rules[element.name]?.(element, context)}</Fragment>
  ));

const renderChildren = (elements: Element[], context: Context) => (
  <>
    {renderElements(elements.slice(0, -1), context)}
    {renderElements(elements.slice(-1), { ...context, isLastChild: true })}
  </>
);

const renderBlock: Rules[string] = ({ name, children }, { isLastChild, ...context }) => {
  const { box, text } = splitStyle(context.styles[name]);
  return (
    <View style={[box, isLastChild && { marginBottom: 0 }]}>
      {renderChildren(children, { ...context, text: { ...context.text, ...text } })}
    </View>
  );
};

const renderInline: Rules[string] = ({ name, children }, context) => (
  <Text style={context.styles[name]}>{renderElements(children, context)}</Text>
);

const renderCode: Rules[string] = ({ name, token }, { styles, text }) => {
  const own = splitStyle(styles[name]);
  return (
    <View style={own.box}>
      <Text {...READING_SCALE} style={[text, own.text]}>
        {token.content.trimEnd()}
      </Text>
    </View>
  );
};

const isImage = ({ name, children }: Element): boolean =>
  name === 'image' || (name === 'link' && children.some(isImage));

/** Images render as blocks between runs of text. */
function splitAtImages(elements: Element[]) {
  const parts: Element[][] = [];
  for (const element of elements) {
    const last = parts.at(-1);
    if (last && ![element, ...last].some(isImage)) last.push(element);
    else parts.push([element]);
  }
  return parts;
}

export const rules: Rules = {
  paragraph: renderBlock,
  heading: ({ token, children }, context) => (
    <View
      role="heading"
      aria-level={Number(token.tag.slice(1))}
      style={splitStyle(context.styles.heading).box}
    >
      {renderElements(children, {
        ...context,
        text: {
          ...context.text,
          ...splitStyle(context.styles.heading).text,
          ...context.styles[token.tag],
        },
      })}
    </View>
  ),
  blockquote: renderBlock,
  bullet_list: renderBlock,
  ordered_list: renderBlock,
  list_item: ({ token, children }, context) => (
    <View style={context.styles.list_item}>
      <VLKText {...READING_SCALE} style={context.text}>
        {token.info ? `${token.info}${token.markup}` : '•'}
      </VLKText>
      <View style={context.styles.list_content}>{renderChildren(children, context)}</View>
    </View>
  ),
  table: renderBlock,
  thead: renderBlock,
  tbody: renderBlock,
  tr: renderBlock,
  th: renderBlock,
  td: renderBlock,
  code_block: renderCode,
  fence: renderCode,
  hr: ({ name }, { styles }) => <View style={styles[name]} />,

  inline: ({ children }, context) =>
    splitAtImages(children).map(part =>
      part.some(isImage) ? (
        renderElements(part, context)
      ) : (
        <VLKText {...READING_SCALE} key={part[0]?.key} style={context.text}>
          {renderElements(part, context)}
        </VLKText>
      ),
    ),
  text: ({ token }) => token.content,
  softbreak: () => '\n',
  hardbreak: () => '\n',
  strong: renderInline,
  em: renderInline,
  s: renderInline,
  code_inline: ({ name, token }, { styles }) => <Text style={styles[name]}>{token.content}</Text>,
  link: (element, context) => {
    const { name, token, children } = element;
    const open = () => context.open(String(token.attrGet('href') ?? ''));
    const press = { accessibilityRole: 'link', onPress: open } as const;
    // In a browser, `onPress` of a Text does not respond to the keyboard.
    const byKey = { onKeyDown: ({ key }: { key: string }) => key === 'Enter' && open() };
    return isImage(element) ? (
      <Touchable {...press}>{renderElements(children, context)}</Touchable>
    ) : (
      <Text {...press} {...byKey} style={context.styles[name]}>
        {renderElements(children, context)}
      </Text>
    );
  },
  image: ({ token }) => (
    <MarkdownImage uri={String(token.attrGet('src') ?? '')} label={token.content} />
  ),
};
