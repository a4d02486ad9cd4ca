import { memo } from 'react';
import { LoadError, lazyComponent } from '@/components/ui/Lazy';
import { lazyModule } from '@/utils/lazyModule';

export const markdownModule = lazyModule(() => import('./Document'));

/** Renders Markdown. The parser is large, so it loads with the first text that needs it. */
export const Markdown = memo(
  lazyComponent(
    markdownModule,
    module => module.Document,
    ({ hasFailed, retry }) => hasFailed && <LoadError onRetry={retry} />,
  ),
);
