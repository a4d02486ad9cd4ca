/*
 * Shows content that is written outside the interface: a Markdown document that runs through
 * headings, links, an image, lists, a quote, a table and code, and a page in a web view. The page
 * component stores the navigation state that the view reports and draws the Back button and the
 * current address from it.
 */
import { useRef, useState } from 'react';
import { Text, View } from 'react-native';
import { Markdown } from '@/components/shell/Markdown';
import { Button } from '@/components/ui/Button';
import { WebView } from '@/components/ui/WebView';
import type { WebPageHandle, WebPageState } from '@/platform/webPage/types';
import { getImageUrl } from './getImageUrl';

/**
 * Built on each call, so getImageUrl runs at render time and not while the module loads.
 */
const text = () => `# The final
## How it went

It was **late**, it was *cold*, and [nobody](https://example.org) went home before the end &amp; the cup.
The next line stands on its own.

![The stadium](${getImageUrl('stadium', 3)})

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

/** `&link=` replaces the default page, which is on another host. */
export function Page() {
  const page = useRef<WebPageHandle>(null);
  // Undefined until the view reports for the first time, so there is neither a Back button nor an
  // address before that.
  const [state, setState] = useState<WebPageState>();
  // A relative link is resolved against the address of the gallery itself. With no link, the host
  // is what getImageUrl returns up to '/pictures'.
  const link = new URLSearchParams(location.search).get('link');
  return (
    <View style={{ height: 700 }}>
      <WebView
        ref={page}
        link={
          link
            ? new URL(link, location.href).href
            : `${getImageUrl('', '').split('/pictures')[0]}/pages/support`
        }
        onNavigationStateChange={setState}
      />
      {state?.canGoBack && <Button text="Back" onPress={() => page.current?.goBack()} />}
      <Text style={{ color: '#888888' }}>{state?.url}</Text>
    </View>
  );
}
