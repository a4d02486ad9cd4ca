import type { LoadFont } from './types';

export const loadFont: LoadFont = async () => {};
