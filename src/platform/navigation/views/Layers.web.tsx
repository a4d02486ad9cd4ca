import { useCallback, useEffect, useState } from 'react';
import { lieAtRest } from '../rest';
import { isTransparent, type Layer } from './layer';
import { type Motion, motionFor, play } from './motion';
import { Pane } from './Pane.web';

/** Browsers have no stack of their own: the layer that comes or goes moves over the one below. */
export function Layers({ layers }: { layers: readonly Layer[] }) {
  const [previous, setPrevious] = useState(layers);
  const [motion, setMotion] = useState<Motion>();
  const top = layers.at(-1)?.key;
  if (layers !== previous) {
    setPrevious(layers);
    if (top !== previous.at(-1)?.key) setMotion(motionFor(previous, layers));
  }
  const move = useCallback(
    (element: HTMLElement) => motion && play(element, motion, () => setMotion(undefined)),
    [motion],
  );
  useEffect(() => {
    if (top !== undefined && !motion) return lieAtRest(top);
  }, [top, motion]);

  const isMoving = ({ key }: Layer) => key === motion?.layer.key;
  const drawn = motion?.way === 'out' ? [...layers, motion.layer] : layers;
  const floor = drawn.findLastIndex(layer => !isMoving(layer) && !isTransparent(layer));

  return drawn.map((layer, index) => (
    <Pane
      key={layer.key}
      isShown={index >= floor}
      // Nor can the second tap of two reach anything while something moves.
      isInert={layer.key !== top || motion !== undefined}
      move={isMoving(layer) ? move : undefined}
    >
      {layer.content}
    </Pane>
  ));
}
