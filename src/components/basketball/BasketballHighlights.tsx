/*
 * Loads the content tagged with a game's id into the store and lists what the store holds for that
 * tag. The request goes out after mounting, and the same callback is handed to the empty state as
 * its retry action when the request has failed.
 */
import { useCallback, useEffect } from 'react';
import { PAGE_SIZES } from '@/api/pageSizes';
import { SectionListPure } from '@/components/catalogue/SectionList';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { windowInsets } from '@/platform/window/insets';
import { ContentActions } from '@/store/content/actions';
import { ContentSelectors } from '@/store/content/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { type GameTabProps, useTabStyle } from './gameTab';

const LIST_STYLE = {
  paddingTop: StyleMetrics.GUTTER,
  paddingBottom: StyleMetrics.GUTTER + windowInsets.current().bottom,
};

interface Props extends GameTabProps {
  componentId: string;
}

/** The first page of the videos that are tagged with the game's id. */
export function BasketballHighlights({ componentId, gameId, withBackground }: Props) {
  const tabStyle = useTabStyle(withBackground);
  const dispatch = useAppDispatch();
  const { contentList, isFetching, error } = useAppSelector(state =>
    ContentSelectors.getContentsByTag(state, gameId),
  );

  // The braces discard what dispatch returns, because React would take a value returned from the
  // effect as its cleanup.
  const fetch = useCallback(() => {
    dispatch(ContentActions.fetchContentsByTag({ id: gameId, rpp: PAGE_SIZES.highlights }));
  }, [dispatch, gameId]);
  // Runs again when gameId changes, since that gives fetch a new identity.
  useEffect(fetch, [fetch]);

  return (
    <SectionListPure
      buckets={[{ contentList }]}
      componentId={componentId}
      isFetching={isFetching}
      noResults={{ hasFailed: error, action: error ? fetch : undefined }}
      isInPane
      drawBehindTopBar={false}
      shouldSupportMultiRows={false}
      containerStyle={tabStyle}
      contentContainerStyle={LIST_STYLE}
    />
  );
}
