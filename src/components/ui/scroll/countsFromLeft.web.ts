/** Browsers count from where the content begins, below zero towards the left. */
export const countsFromLeft = false;
