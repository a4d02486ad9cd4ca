import { useEffect, useLayoutEffect, useRef, useState } from 'react';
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
      isInert={layer.key !== top}
      ref={element => {
        if (element) elements.current.set(layer.key, element);
        return () => void elements.current.delete(layer.key);
      }}
    >
      {layer.content}
    </Pane>
  ));
}
