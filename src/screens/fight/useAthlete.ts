import { useLayoutEffect, useRef } from 'react';
import type { ContentId } from '@/api/contentModel';
import { useIsInView } from '@/components/contexts/VisibilityContext';
import { useStableCallback } from '@/components/hooks/useStableCallback';
import { AthleteActions } from '@/store/athlete/actions';
import { AthleteSelectors } from '@/store/athlete/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

/** The athlete of a screen, or undefined while the store holds another one or none. */
export function useAthlete(id: ContentId, externalId?: ContentId) {
  const dispatch = useAppDispatch();
  const { isFetching } = useAppSelector(state => AthleteSelectors.getState(state).profile);
  const selected = useAppSelector(AthleteSelectors.getSelectedAthleteState);
  const isSelected = selected.fighterID !== undefined && String(selected.fighterID) === String(id);
  const fetch = useStableCallback(() => {
    dispatch(AthleteActions.fetchByIdRequest({ externalId, id }));
  });

  // A link can open another fighter on top of this screen, and replace its athlete meanwhile.
  const isInView = useIsInView();
  const wasInView = useRef(isInView);
  useLayoutEffect(() => {
    if (isInView && !wasInView.current && !isSelected) fetch();
    wasInView.current = isInView;
  }, [fetch, isSelected, isInView]);

  // A covered screen shows its loader, because an error view would repeat the request when the network
  // returns, and replace the other fighter.
  const isWaiting = !isSelected && !isInView;
  return { athlete: isSelected ? selected : undefined, isFetching: isFetching || isWaiting, fetch };
}
