import type { RefObject } from 'react';
import type { ScrollView, View } from 'react-native';

// These do nothing on devices, where scroll views already follow the finger.
export function useMouseDrag(_scroller: RefObject<ScrollView | null>) {}
export function useVerticalMouseDrag(_view: RefObject<View | null>) {}
