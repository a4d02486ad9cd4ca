import { useLayoutEffect, useRef } from 'react';
import type { ContentId } from '@/api/contentModel';
import { useIsScreenVisible } from '@/components/hooks/useIsScreenVisible';
import { AthleteActions } from '@/store/athlete/actions';
import { AthleteSelectors } from '@/store/athlete/selectors';
import type { SelectedAthlete } from '@/store/athlete/types';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

const NO_ATHLETE: SelectedAthlete = {};

/** Fetches a profile. The store holds one athlete at a time, which may be another one. */
export function useAthlete(componentId: string, id: ContentId, externalId?: ContentId) {
  const dispatch = useAppDispatch();
  const isFetching = useAppSelector(state => AthleteSelectors.getState(state).isFetching);
  const selected = useAppSelector(AthleteSelectors.getSelectedAthleteState);
  const isSelected = String(selected.fighterID) === String(id);
  const isVisible = useIsScreenVisible(componentId);
  const wasHidden = useRef(false);

  // Layout effects, so that the empty profile is not painted before the loader.
  useLayoutEffect(() => {
    dispatch(AthleteActions.fetchByIdRequest({ externalId, id }));
  }, [dispatch, externalId, id]);

  // A link can open another fighter on top of this screen, and replace its athlete meanwhile.
  // biome-ignore lint/correctness/useExhaustiveDependencies: only a return to the screen refetches
  useLayoutEffect(() => {
    if (!isVisible) wasHidden.current = true;
    else if (wasHidden.current && !isSelected) {
      dispatch(AthleteActions.fetchByIdRequest({ externalId, id }));
    }
  }, [isVisible]);

  return { athlete: isSelected ? selected : NO_ATHLETE, isFetching };
}
