import { lazy, memo, Suspense } from 'react';
import type { DocumentProps } from './Document';

const Document = lazy(() => import('./Document'));

/** Text with Markdown in it. What reads it is fetched with the first such text. */
export const Markdown = memo((props: DocumentProps) => (
  <Suspense fallback={null}>
    <Document {...props} />
  </Suspense>
));
