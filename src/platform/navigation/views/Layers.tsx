import { useEffect, useState } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { ScreenStack, ScreenStackItem, type StackAnimationTypes } from 'react-native-screens';
import { lieAtRest } from '../rest';
import { isTransparent, type Layer, type LayersProps } from './layer';

/** The system's own stack, with its transitions and gestures. */
export function Layers({ layers, onSwipedAway }: LayersProps) {
  const [appeared, setAppeared] = useState<string>();
  const top = layers.at(-1)?.key;

  useEffect(() => {
    if (top !== undefined && top === appeared) return lieAtRest(top);
  }, [top, appeared]);

  return (
    <ScreenStack style={styles.stack}>
      {layers.map(layer => (
        <ScreenStackItem
          key={layer.key}
          screenId={layer.key}
          activityState={2}
          style={StyleSheet.absoluteFill}
          stackPresentation={presentationOf(layer)}
          stackAnimation={animationOf(layer)}
          transitionDuration={layer.options.animations?.showModal?.duration}
          screenOrientation={layer.options.layout?.orientation}
          headerConfig={{ hidden: true }}
          // The hardware button and Android's gesture are answered by the layer's own goBack.
          gestureEnabled={
            Platform.OS === 'ios' && layer.kind === 'page' && layer.options.popGesture !== false
          }
          nativeBackButtonDismissalEnabled={false}
          onAppear={() => setAppeared(layer.key)}
          onDismissed={() => onSwipedAway(layer.key)}
        >
          {layer.content}
        </ScreenStackItem>
      ))}
    </ScreenStack>
  );
}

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
