import { Fragment, type ReactNode } from 'react';
import { Text, type TextStyle, View } from 'react-native';
import { Touchable } from '@/components/ui/Touchable';
import { VLKText } from '@/components/ui/VLKText';
import { Picture } from './Picture';
import { splitStyle } from './splitStyle';
import type { RoleStyles } from './styles';
import type { Element } from './treeOf';

interface Context {
  rules: Rules;
  styles: RoleStyles;
  /** What texts take over from the elements around them. */
  text: TextStyle;
  open: (link: string) => void;
  /** The last inside of another keeps no distance to what follows. */
  isEnd?: boolean;
}

export type Rules = Record<string, (element: Element, context: Context) => ReactNode>;

export const drawAll = (elements: Element[], context: Context): ReactNode =>
  elements.map(element => (
    <Fragment key={element.key}>{context.rules[element.name]?.(element, context)}</Fragment>
  ));

const drawInside = (elements: Element[], context: Context) => (
  <>
    {drawAll(elements.slice(0, -1), context)}
    {drawAll(elements.slice(-1), { ...context, isEnd: true })}
  </>
);

const inBox: Rules[string] = ({ name, children }, { isEnd, ...context }) => {
  const { box, text } = splitStyle(context.styles[name]);
  return (
    <View style={[box, isEnd && { marginBottom: 0 }]}>
      {drawInside(children, { ...context, text: { ...context.text, ...text } })}
    </View>
  );
};

const inText: Rules[string] = ({ name, children }, context) => (
  <Text style={context.styles[name]}>{drawAll(children, context)}</Text>
);

const asCode: Rules[string] = ({ name, token }, { styles, text }) => {
  const own = splitStyle(styles[name]);
  return (
    <View style={own.box}>
      <Text style={[text, own.text]}>{token.content.trimEnd()}</Text>
    </View>
  );
};

const isPicture = ({ name, children }: Element): boolean =>
  name === 'image' || (name === 'link' && children.some(isPicture));

/** Pictures stand between the lines, not in them. */
function linesAndPictures(elements: Element[]) {
  const parts: Element[][] = [];
  for (const element of elements) {
    const last = parts.at(-1);
    if (last && ![element, ...last].some(isPicture)) last.push(element);
    else parts.push([element]);
  }
  return parts;
}

export const rules: Rules = {
  paragraph: inBox,
  heading: ({ token, children }, context) => (
    <View
      role="heading"
      aria-level={Number(token.tag.slice(1))}
      style={splitStyle(context.styles.heading).box}
    >
      {drawAll(children, {
        ...context,
        text: {
          ...context.text,
          ...splitStyle(context.styles.heading).text,
          ...context.styles[token.tag],
        },
      })}
    </View>
  ),
  blockquote: inBox,
  bullet_list: inBox,
  ordered_list: inBox,
  list_item: ({ token, children }, context) => (
    <View style={context.styles.list_item}>
      <VLKText style={context.text}>{token.info ? `${token.info}${token.markup}` : '•'}</VLKText>
      <View style={context.styles.list_content}>{drawInside(children, context)}</View>
    </View>
  ),
  table: inBox,
  thead: inBox,
  tbody: inBox,
  tr: inBox,
  th: inBox,
  td: inBox,
  code_block: asCode,
  fence: asCode,
  hr: ({ name }, { styles }) => <View style={styles[name]} />,

  inline: ({ children }, context) =>
    linesAndPictures(children).map(part =>
      part.some(isPicture) ? (
        drawAll(part, context)
      ) : (
        <VLKText key={part[0]?.key} style={context.text}>
          {drawAll(part, context)}
        </VLKText>
      ),
    ),
  text: ({ token }) => token.content,
  softbreak: () => '\n',
  hardbreak: () => '\n',
  strong: inText,
  em: inText,
  s: inText,
  code_inline: ({ name, token }, { styles }) => <Text style={styles[name]}>{token.content}</Text>,
  link: (element, context) => {
    const { name, token, children } = element;
    const open = () => context.open(String(token.attrGet('href') ?? ''));
    const press = { accessibilityRole: 'link', onPress: open } as const;
    // In a browser, texts take clicks but no keys.
    const byKey = { onKeyDown: ({ key }: { key: string }) => key === 'Enter' && open() };
    return isPicture(element) ? (
      <Touchable {...press}>{drawAll(children, context)}</Touchable>
    ) : (
      <Text {...press} {...byKey} style={context.styles[name]}>
        {drawAll(children, context)}
      </Text>
    );
  },
  image: ({ token }) => <Picture uri={String(token.attrGet('src') ?? '')} label={token.content} />,
};
