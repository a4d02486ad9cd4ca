import type { RefObject } from 'react';
import type { ScrollView } from 'react-native';

/** A device's scrollers follow the finger by themselves. */
export function useMouseDrag(_scroller: RefObject<ScrollView | null>) {}
