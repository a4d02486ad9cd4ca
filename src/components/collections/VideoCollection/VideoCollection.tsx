/*
 * Shows a paged list of videos under a cover, with an optional delete mode. `VideoCollection`
 * handles the paging: it reduces the paging props to the data to show and one `fetchNext`, which
 * the scroll position, the content fit, an empty page and the retry footer share. `Collection` is
 * memoized and renders the list, the header and the delete button. The fetching state bypasses it
 * through a context that the footer reads.
 */
import { FlashList, type ListRenderItemInfo } from '@shopify/flash-list';
import {
  type ComponentProps,
  createContext,
  memo,
  type ReactElement,
  use,
  useCallback,
  useRef,
  useState,
} from 'react';
import { Animated, View } from 'react-native';
import type { ContentId, ContentItem, CtaData, PagingInfo } from '@/api/contentModel';
import { ContentDescription } from '@/components/catalogue/ContentDescription';
import { useRealm } from '@/components/contexts/RealmContext';
import { useItemBoundaries } from '@/components/hooks/useItemBoundaries';
import { useKeyExtractor } from '@/components/hooks/useKeyExtractor';
import { useNextPage } from '@/components/hooks/useNextPage';
import { useOnContentFit } from '@/components/hooks/useOnContentFit';
import { useOnFinished } from '@/components/hooks/useOnFinished';
import { useStableCallback } from '@/components/hooks/useStableCallback';
import { ContentLoader } from '@/components/shell/ContentLoader';
import type { NoResultsProps } from '@/components/shell/NoResults';
import { NextPageFooter } from '@/components/ui/NextPageFooter';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { DRAW_DISTANCE } from '@/components/ui/scroll/drawDistance';
import { VLKText } from '@/components/ui/VLKText';
import { TestIDs } from '@/config/testIDs';
import { type ContentToOpen, navigateToVideoIfHasAccess } from '@/routing/accessGate';
import { LOADER_HEIGHT, ParallaxFrame, useParallaxScroll } from '../ParallaxWrapper';
import { DeleteButton } from './DeleteButton';
import { styles } from './styles';
import { useDeleteMode } from './useDeleteMode';
import { VideoRow } from './VideoRow';

/** Passed on to every video that is opened from the page. */
type VideoContext = Pick<
  ContentToOpen,
  | 'adConfig'
  | 'relatedVideoPayload'
  | 'playlistId'
  | 'seasonId'
  | 'watchlistId'
  | 'watchlistOwnerId'
>;

interface Props extends VideoContext {
  componentId: string;
  title?: string;
  description?: string;
  tags?: readonly string[];
  cta?: CtaData;
  coverUrl?: string;
  /** Replaces the cover image. */
  CoverComponent?: ReactElement;
  /** Rendered between the description and the videos. */
  HeaderComponent?: ReactElement;
  /**
   * Holds the videos of all pages so far, since its length is compared with the count at the last
   * request to tell whether a page brought anything new.
   */
  content?: readonly ContentItem[];
  /** The first page or a refresh is loading. */
  isFetching?: boolean;
  /** The paging of the last page received. */
  paging?: PagingInfo;
  isFetchingNext?: boolean;
  /**
   * Stops the requests made by scrolling and fitting, which leaves the next attempt to the
   * footer's retry.
   */
  hasNextPageFailed?: boolean;
  /** Requests the page after `paging`, if there is one and it is not being fetched. */
  onEndReached?: (paging: PagingInfo) => void;
  noResults?: NoResultsProps;
  isDeleteMode?: boolean;
  isDeleting?: boolean;
  /**
   * Receives a single id, as only one video can be selected at a time.
   */
  onDelete?: (ids: number[]) => void;
  onCancel?: () => void;
}

/**
 * The native driver can only attach the scroll event to an animated component. It is created once
 * here, because a new component type on each render would remount the list.
 */
const VideoList = Animated.createAnimatedComponent(FlashList<ContentItem>);
/**
 * A literal `[]` as the default would be a new array on each render, and so look like changed
 * content.
 */
const NO_ITEMS: ContentItem[] = [];
const KEEP_OFFSET = { disabled: true };
const getKey = ({ id }: ContentItem) => String(id);

/** Only the footer reads this, so that a request during a scroll does not re-render the list. */
const IsFetchingContext = createContext(false);

/** A collection of videos under a parallax cover. */
export function VideoCollection({
  content = NO_ITEMS,
  paging,
  isFetching = false,
  isFetchingNext = false,
  onEndReached,
  ...props
}: Props) {
  // Without `paging` this is false, so the list gets no `fetchNext` and the footer shows no
  // loader.
  const canFetchMore = paging?.moreDataAvailable === true;
  const isPending = isFetching || isFetchingNext;
  // The list shows `data`, while the request bookkeeping below counts `content`.
  const { data } = useNextPage(content, { isFetching, isFetchingNext });
  const requested = useRef({ count: 0, lastSeen: paging?.lastSeen });
  // A call during a fetch or a refresh is dropped. The count and cursor are stored before the
  // request, as the check after it compares the new page with them.
  const fetchNext = useStableCallback(() => {
    if (!paging || isPending) return;
    requested.current = { count: content.length, lastSeen: paging.lastSeen };
    onEndReached?.(paging);
  });
  // A page without new videos leaves the user nothing to scroll to, which would request the next one.
  // If it has failed, or repeats its cursor, the same request would follow over and over.
  useOnFinished(isFetchingNext, () => {
    // Suppose 20 videos were loaded at cursor A. If the page ends with 20 videos and cursor B, the
    // next one is requested at once. With 25 videos the user can scroll on, and with cursor A
    // still in place the chain stops.
    const { count, lastSeen } = requested.current;
    const hasMoved = paging?.lastSeen !== lastSeen;
    if (canFetchMore && hasMoved && content.length <= count) fetchNext();
  });
  // `isLoading` is true only while there is nothing to show, so a refresh keeps the current videos
  // on screen.
  return (
    <IsFetchingContext value={canFetchMore && isPending}>
      <Collection
        {...props}
        content={data}
        isLoading={isFetching && data.length === 0}
        fetchNext={canFetchMore ? fetchNext : undefined}
      />
    </IsFetchingContext>
  );
}

/**
 * `Collection` gets none of these as they are, or each fetch would render it again. It does get
 * `hasNextPageFailed`, which changes how it requests pages.
 */
type PagingProps = 'content' | 'paging' | 'isFetching' | 'isFetchingNext' | 'onEndReached';

interface CollectionProps extends Omit<Props, PagingProps> {
  content: readonly ContentItem[];
  isLoading: boolean;
  /** Undefined after the last page. */
  fetchNext?: () => void;
}

/**
 * The memo compares props by identity, so a `HeaderComponent` or `tags` array created anew by the
 * parent on each render defeats it.
 */
const Collection = memo(function Collection({
  componentId,
  title = '',
  description,
  tags,
  cta,
  coverUrl,
  CoverComponent,
  HeaderComponent,
  content,
  isLoading,
  hasNextPageFailed,
  fetchNext,
  noResults,
  isDeleteMode = false,
  isDeleting = false,
  onDelete,
  onCancel,
  ...videoContext
}: CollectionProps) {
  const { fonts } = useRealm().theme;
  // The retry footer is taller than the loader, and would count as new content.
  const { scrollY, scrollProps } = useParallaxScroll(
    hasNextPageFailed ? undefined : fetchNext,
    content,
  );
  const [items, withBoundary] = useItemBoundaries(content, 'DetailedCard');
  // This route to the next page does not depend on a scroll, which a short list may not allow.
  const fitProps = useOnContentFit(() => {
    if (items.length > 0 && !hasNextPageFailed) fetchNext?.();
  });
  const keyExtractor = useKeyExtractor(items, getKey);
  // The controls follow `showsControls` rather than `isDeleteMode`, so the hook decides when they
  // appear and go. An undefined `selectedId` means that nothing is selected.
  const { progress, showsControls, selectedId, select } = useDeleteMode(isDeleteMode);
  // Rows are windowed, so the page remembers which descriptions are open.
  const [expandedIds] = useState(() => new Set<ContentId>());

  // `videoContext` is whatever the parameters above do not name, so a new prop must be named there
  // or it is passed on to each opened video.
  const open = useStableCallback(({ id, type }: ContentItem) =>
    navigateToVideoIfHasAccess(componentId, { ...videoContext, id, type }),
  );
  // A new selection changes this function, which makes the list render its rows again. When it
  // moves from video 5 to 8, `isSelected` changes for those two rows only.
  const renderItem = useCallback(
    ({ item }: ListRenderItemInfo<ContentItem>) => (
      <>
        {withBoundary(
          item,
          <VideoRow
            item={item}
            expandedIds={expandedIds}
            deleteProgress={progress}
            hasCheckbox={showsControls}
            isSelected={item.id === selectedId}
            onSelect={select}
            onOpen={open}
          />,
        )}
      </>
    ),
    [withBoundary, expandedIds, progress, showsControls, selectedId, select, open],
  );

  // The list covers the whole frame, so this padding is what leaves the top of the cover in view.
  // Without items the inner view gets a minimum height for the status.
  const header = (
    <View style={{ paddingTop: StyleMetrics.PARALLAX_CONTENT_START_HEIGHT }}>
      <View style={items.length === 0 && styles.status}>
        <ContentLoader data={items} isLoading={isLoading} noResults={noResults}>
          {!!title && (
            <VLKText
              role="heading"
              numberOfLines={3}
              style={[styles.title, { fontFamily: fonts.primaryName }]}
            >
              {title.toUpperCase()}
            </VLKText>
          )}
          <ContentDescription
            componentId={componentId}
            bodyText={description}
            numberOfDescriptionLines={6}
            tagline={tags}
            cta={cta}
            adConfig={videoContext.adConfig}
            relatedVideoPayload={videoContext.relatedVideoPayload}
          />
          {HeaderComponent}
        </ContentLoader>
      </View>
    </View>
  );

  // `fitProps` comes after `scrollProps`, so a handler of the same name would replace the scroll
  // one. The delete button is outside the list and stays put while the videos scroll.
  return (
    <ParallaxFrame image={coverUrl} CoverComponent={CoverComponent} scrollY={scrollY}>
      <VideoList
        drawDistance={DRAW_DISTANCE}
        {...scrollProps}
        {...fitProps}
        data={items}
        keyExtractor={keyExtractor}
        renderItem={renderItem}
        ItemSeparatorComponent={Divider}
        ListHeaderComponent={header}
        ListFooterComponent={<Footer hasFailed={hasNextPageFailed} onRetry={fetchNext} />}
        maintainVisibleContentPosition={KEEP_OFFSET}
        contentContainerStyle={showsControls ? styles.listAboveButton : styles.list}
        testID={TestIDs.SCROLLABLE_LIST}
      />
      {showsControls && (
        <DeleteButton
          progress={progress}
          hasSelection={selectedId !== undefined}
          isDeleting={isDeleting}
          onPress={() =>
            selectedId === undefined ? onCancel?.() : onDelete?.([Number(selectedId)])
          }
        />
      )}
    </ParallaxFrame>
  );
});

/**
 * The loader must not be taller than `LOADER_HEIGHT`: `useParallaxScroll` ignores growth of up to
 * 80, and would take anything more for a new page.
 */
const Footer = (props: ComponentProps<typeof NextPageFooter>) => (
  <NextPageFooter {...props} showsLoader={use(IsFetchingContext)} loaderHeight={LOADER_HEIGHT} />
);

const Divider = () => <View style={styles.divider} />;
