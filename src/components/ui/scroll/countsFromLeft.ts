import { isAndroid } from '@/services/utilities';

/** Whether scrollers count from their left end although their content begins at the right. */
export const countsFromLeft = isAndroid();
