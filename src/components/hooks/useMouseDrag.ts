import type { RefObject } from 'react';
import type { ScrollView } from 'react-native';

/** Does nothing on devices, where scroll views already follow the finger. */
export function useMouseDrag(_scroller: RefObject<ScrollView | null>, _dragsVertically = false) {}
