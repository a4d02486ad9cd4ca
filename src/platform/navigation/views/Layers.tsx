import { useEffect, useState } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { ScreenStack, ScreenStackItem, type StackAnimationTypes } from 'react-native-screens';
import { forget } from '../commands';
import { lieAtRest } from '../rest';
import { change } from '../store';
import { isTransparent, type Layer } from './layer';

const isIos = () => Platform.OS === 'ios';

/** The system's own stack, with its transitions and gestures. */
export function Layers({ layers }: { layers: readonly Layer[] }) {
  const [given, setGiven] = useState(layers);
  const [drawn, setDrawn] = useState(layers);
  if (layers !== given) {
    setGiven(layers);
    setDrawn(isIos() ? keepCovered(drawn, layers) : layers);
  }

  const [settled, setSettled] = useState<string>();
  const top = layers.at(-1)?.key;
  useEffect(() => {
    if (top !== undefined && top === settled) return lieAtRest(top);
  }, [top, settled]);

  return (
    <ScreenStack
      style={styles.stack}
      // What could be seen through a modal is not said to appear when the modal goes.
      onFinishTransitioning={() => setSettled(top)}
    >
      {drawn.map(layer => (
        <ScreenStackItem
          key={layer.key}
          screenId={layer.key}
          activityState={2}
          style={StyleSheet.absoluteFill}
          stackPresentation={presentationOf(layer)}
          stackAnimation={animationOf(layer)}
          transitionDuration={layer.options.animations?.showModal?.duration}
          // Unseen, it still tells from which edge a swipe goes back.
          headerConfig={{ hidden: true, direction: layer.options.layout?.direction }}
          // The hardware button and Android's gesture are answered by the layer's own goBack.
          gestureEnabled={isIos() && layer.kind === 'page' && layer.options.popGesture !== false}
          // Away from the edge a drag belongs to the page: to its rows, sliders and sheets.
          fullScreenSwipeEnabled={false}
          nativeBackButtonDismissalEnabled={false}
          onAppear={() => setSettled(layer.key)}
          onDismissed={() => change(tree => forget(tree, layer.key))}
        >
          {layer.content}
        </ScreenStackItem>
      ))}
    </ScreenStack>
  );
}

/**
 * iOS cannot take a modal from beneath another without taking both. The lower one, emptied, waits
 * for the upper one to go.
 */
function keepCovered(before: readonly Layer[], after: readonly Layer[]) {
  const stays = ({ key }: Layer) => after.some(layer => layer.key === key);
  return after.flatMap(layer => {
    const below = before.slice(
      0,
      Math.max(
        0,
        before.findIndex(({ key }) => key === layer.key),
      ),
    );
    const gone = below.slice(below.findLastIndex(stays) + 1);
    return layer.kind === 'modal' ? [...gone.map(emptied), layer] : [layer];
  });
}

const emptied = (layer: Layer): Layer => ({ ...layer, content: null });

function presentationOf(layer: Layer) {
  if (layer.kind !== 'modal') return 'push';
  return isTransparent(layer) ? 'transparentModal' : 'fullScreenModal';
}

function animationOf({ kind, options }: Layer): StackAnimationTypes {
  if (kind === 'root') return 'none';
  if (kind === 'page') return 'default';
  return options.modal?.transition === 'crossDissolve' ? 'fade' : 'slide_from_bottom';
}

const styles = StyleSheet.create({ stack: { flex: 1 } });
