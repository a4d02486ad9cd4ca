import { use, useEffect, useState } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { ScreenStack, ScreenStackItem, type StackAnimationTypes } from 'react-native-screens';
import { removeDismissed } from '../commands';
import { updateTree } from '../store';
import { markSettled } from '../transitions';
import { isTransparent, type Layer } from './layer';
import { SystemBarsContext } from './SystemBarsContext';

const FADE_DURATION = 350;

const isIos = () => Platform.OS === 'ios';

/** The native stack, with its transitions and gestures. */
export function Layers({ layers }: { layers: readonly Layer[] }) {
  const systemBars = use(SystemBarsContext);
  const [previous, setPrevious] = useState(layers);
  const [rendered, setRendered] = useState(layers);
  if (layers !== previous) {
    setPrevious(layers);
    setRendered(isIos() ? keepCovered(rendered, layers) : layers);
  }

  const [settled, setSettled] = useState<string>();
  const top = layers.at(-1)?.key;
  useEffect(() => {
    if (top !== undefined && top === settled) return markSettled(top);
  }, [top, settled]);

  return (
    <ScreenStack
      style={styles.stack}
      // A screen visible through a transparent modal gets no `onAppear` when the modal closes.
      onFinishTransitioning={() => setSettled(top)}
    >
      {rendered.map(layer => (
        <ScreenStackItem
          key={layer.key}
          {...systemBars}
          screenId={layer.key}
          activityState={2}
          style={StyleSheet.absoluteFill}
          stackPresentation={getPresentation(layer)}
          stackAnimation={getAnimation(layer)}
          // By default, a replaced screen slides away as if the user had gone back.
          replaceAnimation="push"
          transitionDuration={
            layer.isReplacement ? FADE_DURATION : layer.options.animations?.showModal?.duration
          }
          // The hidden header's direction still selects the edge for the swipe-back gesture.
          headerConfig={{ hidden: true, direction: layer.options.layout?.direction }}
          // On Android, `goBack` handles both the back button and the back gesture.
          gestureEnabled={isIos() && layer.kind === 'screen' && layer.options.popGesture !== false}
          // Drags away from the edge belong to the screen's rows, sliders and sheets.
          fullScreenSwipeEnabled={false}
          nativeBackButtonDismissalEnabled={false}
          onAppear={() => setSettled(layer.key)}
          onDismissed={() => updateTree(tree => removeDismissed(tree, layer.key))}
        >
          {layer.content}
        </ScreenStackItem>
      ))}
    </ScreenStack>
  );
}

/**
 * iOS cannot dismiss a covered modal without also dismissing the one above it, so the lower one
 * stays, empty, until the upper one closes.
 */
function keepCovered(before: readonly Layer[], after: readonly Layer[]) {
  const stays = ({ key }: Layer) => after.some(layer => layer.key === key);
  return after.flatMap(layer => {
    const index = before.findIndex(({ key }) => key === layer.key);
    const below = before.slice(0, Math.max(0, index));
    const gone = below.slice(below.findLastIndex(stays) + 1);
    return layer.kind === 'modal' ? [...gone.map(emptied), layer] : [layer];
  });
}

const emptied = (layer: Layer): Layer => ({ ...layer, content: null });

function getPresentation(layer: Layer) {
  if (layer.kind !== 'modal') return 'push';
  return isTransparent(layer) ? 'transparentModal' : 'fullScreenModal';
}

function getAnimation({ kind, options, isReplacement }: Layer): StackAnimationTypes {
  if (kind === 'root') return 'none';
  if (kind === 'screen') return isReplacement ? 'fade' : 'default';
  return options.modal?.transition === 'crossDissolve' ? 'fade' : 'slide_from_bottom';
}

const styles = StyleSheet.create({ stack: { flex: 1 } });
