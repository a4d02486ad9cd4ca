/*
 * Renders a Markdown sample and a web view of fixed height. Both depend on pictureOf: the sample
 * for its image, the page for its host, which is the part of a picture address before '/pictures'.
 */
import { View } from 'react-native';
import { Markdown } from '../../src/components/Markdown';
import { WebView } from '../../src/components/WebView';
import { pictureOf } from './pictures';

/**
 * Built on each call, so pictureOf runs at render time. The backticks inside are escaped because
 * the document is itself a template literal.
 */
const text = () => `# The final
## How it went

It was **late**, it was *cold*, and [nobody](https://example.org) went home before the end &amp; the cup.
The next line stands on its own.

![The stadium](${pictureOf('stadium', 3)})

- The first half was quiet
- The second was not: \`3:2\` after a header, a free kick and a long way round the wall of four

1. Harbour City
2. Northfield

> We have waited eleven years for this.

| Team | Goals |
| --- | --- |
| Harbour City | 3 |
| Northfield | 2 |

\`\`\`
kick-off 20:45
\`\`\`

<b>Raw</b> [script](javascript:alert(1))
`;

export const MarkdownText = () => <Markdown componentId="gallery">{text()}</Markdown>;

/** Of another host, as most pages are. */
export const Page = () => (
  <View style={{ height: 700 }}>
    <WebView link={`${pictureOf('', '').split('/pictures')[0]}/pages/support`} />
  </View>
);
