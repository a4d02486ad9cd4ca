import MarkdownIt, { type Token } from 'markdown-it';

export interface Element {
  /** As in "paragraph", "bullet_list", "link" or "image". */
  name: string;
  key: string;
  token: Token;
  children: Element[];
}

// Leaves HTML as the text that it is, and makes no links of addresses that run something.
const parser = new MarkdownIt();

export const treeOf = (text: string) => nest(parser.parse(text, {}));

function nest(tokens: Token[]) {
  const root: Element[] = [];
  const open = [root];
  for (const [index, token] of tokens.entries()) {
    const siblings = open.at(-1) ?? root;
    if (token.nesting < 0) {
      open.pop();
    } else if (token.hidden) {
      // The paragraphs of a list whose items stand close together.
      open.push(siblings);
    } else {
      const children = nest(token.children ?? []);
      siblings.push({ name: token.type.replace('_open', ''), key: `${index}`, token, children });
      if (token.nesting > 0) open.push(children);
    }
  }
  return root;
}
