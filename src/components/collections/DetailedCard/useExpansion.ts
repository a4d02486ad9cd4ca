import { useState } from 'react';
import { Animated, Easing } from 'react-native';
import type { ContentId } from '@/api/contentModel';
import { nativeDriver } from '@/components/ui/animation/nativeDriver';

const createState = (id: ContentId, isExpanded: boolean) => ({
  id,
  isExpanded,
  startedExpanded: isExpanded,
  /** Most cards are never expanded, and so never mount the collapsible block. */
  wasExpanded: isExpanded,
  turn: new Animated.Value(isExpanded ? 1 : 0),
});

/** Whether a card's description is open. It starts over when a list recycles the card. */
export function useExpansion(
  id: ContentId,
  isInitiallyExpanded: boolean,
  onToggle?: (isExpanded: boolean) => void,
) {
  const [state, setState] = useState(() => createState(id, isInitiallyExpanded));
  if (state.id !== id) setState(createState(id, isInitiallyExpanded));

  function toggle() {
    const isExpanded = !state.isExpanded;
    setState({ ...state, isExpanded, wasExpanded: true });
    onToggle?.(isExpanded);
    Animated.timing(state.turn, {
      toValue: isExpanded ? 1 : 0,
      duration: 300,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: nativeDriver,
    }).start();
  }
  return { ...state, toggle };
}
