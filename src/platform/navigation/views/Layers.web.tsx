import { type RefObject, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { lieAtRest } from '../rest';
import { isTransparent, type Layer, type LayersProps } from './layer';
import { type Motion, motionFor, play } from './motion';
import { Pane } from './Pane.web';

/** Browsers have no stack of their own: the layer that comes or goes moves over the one below. */
export function Layers({ layers }: LayersProps) {
  const elements = useRef(new Map<string, HTMLElement>());
  const [previous, setPrevious] = useState(layers);
  const [motion, setMotion] = useState<Motion>();
  if (layers !== previous) {
    setPrevious(layers);
    if (layers.at(-1)?.key !== previous.at(-1)?.key) setMotion(motionFor(previous, layers));
  }
  const top = layers.at(-1)?.key;
  useFocusKept(motion ? undefined : top, elements);

  useLayoutEffect(() => {
    const element = motion && elements.current.get(motion.layer.key);
    if (element) return play(element, motion, () => setMotion(undefined));
  }, [motion]);
  useEffect(() => {
    if (top !== undefined && !motion) return lieAtRest(top);
  }, [top, motion]);

  const drawn = motion?.way === 'out' ? [...layers, motion.layer] : layers;
  // What a layer covers whole is not painted, but keeps its place and its scroll position.
  const floor = motion ? 0 : drawn.findLastIndex(layer => !isTransparent(layer));

  return drawn.map((layer: Layer, index) => (
    <Pane
      key={layer.key}
      isShown={index >= floor}
      // Nor can the second tap of two reach anything while something moves.
      isInert={layer.key !== top || motion !== undefined}
      ref={element => {
        if (element) elements.current.set(layer.key, element);
        return () => void elements.current.delete(layer.key);
      }}
    >
      {layer.content}
    </Pane>
  ));
}

/** Who comes back to a layer with the keyboard finds the focus where it was. */
function useFocusKept(top: string | undefined, elements: RefObject<Map<string, HTMLElement>>) {
  const kept = useRef(new Map<string, HTMLElement>());
  useLayoutEffect(() => {
    if (top === undefined) return;
    const layer = elements.current.get(top);
    kept.current.get(top)?.focus({ preventScroll: true });
    kept.current.delete(top);
    return () => {
      const focused = document.activeElement;
      if (focused instanceof HTMLElement && layer?.contains(focused))
        kept.current.set(top, focused);
    };
  }, [top, elements]);
}
