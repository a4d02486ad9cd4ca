import { Platform } from 'react-native';

/** Clips a view as "hidden" does. A browser would scroll a hidden overflow to a focused child. */
export const CLIP = (Platform.OS === 'web' ? 'clip' : 'hidden') as 'hidden';
