import type { HorizontalAlignment } from '@/api/contentModel';

const aligned = { LEFT: 'left', CENTER: 'center', RIGHT: 'right' } as const;

/** How a text is aligned whose lines begin at the "LEFT". Devices turn that with the language. */
export const useTextAlign = (alignment?: HorizontalAlignment) => alignment && aligned[alignment];
