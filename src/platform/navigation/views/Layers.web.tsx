import { useCallback, useEffect, useState } from 'react';
import { markSettled } from '../transitions';
import { isTransparent, type Layer } from './layer';
import { Pane } from './Pane.web';
import { getTransition, type LayerTransition, playTransition } from './webTransition';

/** Browsers have no native stack, so the entering or leaving layer animates over the one below. */
export function Layers({ layers }: { layers: readonly Layer[] }) {
  const [previous, setPrevious] = useState(layers);
  const [transition, setTransition] = useState<LayerTransition>();
  const top = layers.at(-1)?.key;
  if (layers !== previous) {
    setPrevious(layers);
    if (top !== previous.at(-1)?.key) setTransition(getTransition(previous, layers));
  }
  const animate = useCallback(
    (element: HTMLElement) =>
      transition && playTransition(element, transition, () => setTransition(undefined)),
    [transition],
  );
  useEffect(() => {
    if (top !== undefined && !transition) return markSettled(top);
  }, [top, transition]);

  const isAnimating = ({ key }: Layer) => key === transition?.layer.key;
  const rendered = transition?.type === 'out' ? [...layers, transition.layer] : layers;
  const lowestVisible = rendered.findLastIndex(
    layer => !isAnimating(layer) && !isTransparent(layer),
  );

  return rendered.map((layer, index) => (
    <Pane
      key={layer.key}
      isShown={index >= lowestVisible}
      // All layers are inert during a transition, which swallows the second tap of a double tap.
      isInert={layer.key !== top || transition !== undefined}
      animate={isAnimating(layer) ? animate : undefined}
    >
      {layer.content}
    </Pane>
  ));
}
