/*
 * Holds the state of a wizard that shows one partition at a time. Toggles collect in a local set
 * of changes, the selection is worked out from the user's stored segments plus that set, and
 * submitting dispatches the set, empties it and moves on. After the last partition it calls
 * `onDone` instead.
 */
import { useEffect, useRef, useState } from 'react';
import { auth } from '@/auth';
import { useAppSelector, useAppStore } from '@/store/hooks';
import { PartitionsActions } from '@/store/partitions/actions';
import { PartitionsSelectors } from '@/store/partitions/selectors';
import { getActiveSession } from '@/store/session/slice';
import { getSelection, NO_CHANGES, toggleOption } from './changes';

const DOUBLE_TAP_DURATION = 400;

/** Steps through the partitions, from the one with `firstKey`, and saves each step's changes. */
export function usePartitionSteps(firstKey: string | undefined, onDone: () => void) {
  const store = useAppStore();
  const partitions = useAppSelector(PartitionsSelectors.getPartitions);
  const segments = useAppSelector(state => getActiveSession(state).user?.rpd);
  // `findIndex` gives -1 for an unknown key, so the hook then returns undefined and the caller has
  // to handle that.
  const [index, setIndex] = useState(() =>
    firstKey ? partitions.findIndex(({ mappingKey }) => mappingKey === firstKey) : 0,
  );
  const [changes, setChanges] = useState(NO_CHANGES);
  const isDone = useRef(false);
  const isUpdating = useAppSelector(state => state.partitions.isUpdating);

  // After a fast response, the second tap of a double tap would submit the next step unseen.
  const [hasJustSubmitted, setHasJustSubmitted] = useState(false);
  useEffect(() => {
    if (!hasJustSubmitted) return;
    const timer = setTimeout(() => setHasJustSubmitted(false), DOUBLE_TAP_DURATION);
    return () => clearTimeout(timer);
  }, [hasJustSubmitted]);

  const partition = partitions[index];
  // This return has to stay below the hooks, which must run in the same order on every render.
  if (!partition) return undefined;
  const existing = segments?.[partition.mappingKey] ?? [];
  const isLast = index === partitions.length - 1;

  return {
    partition,
    selection: getSelection(changes, partition.mappingKey, existing),
    isFirst: index === 0,
    isLast,
    isSubmitting: isUpdating || hasJustSubmitted,
    toggle: (value: string) =>
      setChanges(current => toggleOption(current, partition, existing, value)),
    /** Unsent changes are kept, and go out with the next submit. */
    back: () => setIndex(index - 1),
    submit() {
      // The store is read directly because `isUpdating` from the last render can be out of date
      // when two taps arrive close together. `isDone` keeps `onDone` from running twice.
      if (isDone.current || store.getState().partitions.isUpdating) return;
      const callback = auth().updateAuthorisationToken;
      store.dispatch(PartitionsActions.updateUserPartitionsRequest({ ...changes, callback }));
      setChanges(NO_CHANGES);
      setHasJustSubmitted(true);
      if (!isLast) return setIndex(index + 1);
      isDone.current = true;
      onDone();
    },
  };
}
