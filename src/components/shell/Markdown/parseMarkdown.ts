import MarkdownIt, { type Token } from 'markdown-it';

export interface Element {
  /** As in "paragraph", "bullet_list", "link" or "image". */
  name: string;
  key: string;
  token: Token;
  children: Element[];
}

// By default the parser treats HTML as text and rejects script URLs.
const parser = new MarkdownIt();

export const parseMarkdown = (text: string) => nest(parser.parse(text, {}));

function nest(tokens: Token[]) {
  const root: Element[] = [];
  const open = [root];
  for (const [index, token] of tokens.entries()) {
    const siblings = open.at(-1) ?? root;
    if (token.nesting < 0) {
      open.pop();
    } else if (token.hidden) {
      // The parser hides the paragraphs of a tight list.
      open.push(siblings);
    } else {
      const children = nest(token.children ?? []);
      siblings.push({ name: token.type.replace('_open', ''), key: `${index}`, token, children });
      if (token.nesting > 0) open.push(children);
    }
  }
  return root;
}
