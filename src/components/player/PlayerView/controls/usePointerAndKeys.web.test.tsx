/*
 * Mounts a small tree around `usePointerAndKeys` and replaces it twice, comparing
 * `document.activeElement` after each step.
 */
import { useRef } from 'react';
import { flushSync } from 'react-dom';
import { createRoot } from 'react-dom/client';
import { View } from 'react-native';
import { usePointerAndKeys } from './usePointerAndKeys';

/**
 * Stands for controls that were already visible.
 */
const show = () => true;

function Controls() {
  const refs = {
    layer: useRef<View>(null),
    surface: useRef<View>(null),
    controls: useRef<View>(null),
    transport: useRef<View>(null),
  };
  usePointerAndKeys(refs, show);
  return (
    <View ref={refs.layer}>
      <View ref={refs.surface} tabIndex={0} id="surface" />
      <View ref={refs.controls} tabIndex={0} id="next" />
    </View>
  );
}

test('the controls of the next video take over the focus, unless the user has moved it away', () => {
  const root = createRoot(document.body.appendChild(document.createElement('div')));
  const other = document.body.appendChild(document.createElement('button'));
  // A new key makes React discard the old tree, including its focused element. `flushSync` commits
  // this before the next line runs.
  const renderVideo = (id: number) => flushSync(() => root.render(<Controls key={id} />));

  renderVideo(1);
  expect(document.activeElement).toBe(document.body);
  document.getElementById('next')?.focus();
  renderVideo(2);
  expect(document.activeElement?.id).toBe('surface');
  // This button lies outside the React root, so replacing the tree does not remove it.
  other.focus();
  renderVideo(3);
  expect(document.activeElement).toBe(other);
});
