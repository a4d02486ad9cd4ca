import type { HorizontalAlignment } from '@/api/contentModel';

const aligned = { LEFT: 'left', CENTER: 'center', RIGHT: 'right' } as const;

/** Maps an alignment to `textAlign`; devices mirror it for right-to-left languages. */
export const useTextAlign = (alignment?: HorizontalAlignment) => alignment && aligned[alignment];
