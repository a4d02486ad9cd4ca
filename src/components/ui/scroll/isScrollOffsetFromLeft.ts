import { isAndroid } from '@/services/utilities';

/** Android measures the scroll offset from the left even in RTL layouts. */
export const isScrollOffsetFromLeft = isAndroid();
