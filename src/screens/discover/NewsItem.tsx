import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { HorizontalAlignment } from '@/api/contentModel';
import type { NewsItem as NewsItemData, NewsItemRequest } from '@/api/newsItem';
import { ContentDescription } from '@/components/catalogue/ContentDescription';
import { ParallaxWrapper } from '@/components/collections/ParallaxWrapper';
import { useDimensions } from '@/components/contexts/DimensionContext';
import { useRealm } from '@/components/contexts/RealmContext';
import { useOnMount } from '@/components/hooks/useOnMount';
import { useOwnResult } from '@/components/hooks/useOwnResult';
import { useTextAlign } from '@/components/hooks/useTextAlign';
import { ContentLoader } from '@/components/shell/ContentLoader';
import { Markdown, markdownModule } from '@/components/shell/Markdown';
import { withScreenWrapper } from '@/components/shell/ScreenWrapper';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { VLKText } from '@/components/ui/VLKText';
import type { Screens } from '@/config/screens';
import type { ScreenComponentProps } from '@/navigation';
import { isTablet } from '@/services/utilities';
import { useAppSelector } from '@/store/hooks';
import { NewsItemActions, NewsItemSelectors } from '@/store/newsItem/slice';

type Props = ScreenComponentProps<typeof Screens.NEWS_ITEM>;

export const NewsItem = withScreenWrapper(({ componentId, feedName = '', itemId }: Props) => {
  const { article, isLoading, fetch } = useArticle({ feedName, itemId });
  // Loaded together with the article, so that its text does not come after its title.
  useOnMount(markdownModule.prefetch);
  return (
    <ContentLoader
      data={article}
      isLoading={isLoading}
      noResults={{ hasFailed: true, icon: 'news', action: fetch }}
    >
      <Article {...article} componentId={componentId} />
    </ContentLoader>
  );
});

type ArticleProps = Partial<NewsItemData> & { componentId: string };

function Article({ componentId, title = '', description, body, thumbnailUrl }: ArticleProps) {
  const { fonts } = useRealm().theme;
  const { height } = useDimensions();
  const textAlign = useTextAlign(HorizontalAlignment.LEFT);
  return (
    <ParallaxWrapper image={thumbnailUrl}>
      <View style={[styles.column, { paddingTop: height * (isTablet ? 0.4 : 0.2) }]}>
        <VLKText
          accessibilityRole="header"
          numberOfLines={3}
          style={[styles.title, { fontFamily: fonts.primaryName, textAlign }]}
        >
          {title.toUpperCase()}
        </VLKText>
        <ContentDescription
          componentId={componentId}
          bodyText={description}
          ellipsise={false}
          numberOfDescriptionLines={8}
        />
        {!!body && <Markdown componentId={componentId}>{prepareBody(body)}</Markdown>}
      </View>
    </ParallaxWrapper>
  );
}

function useArticle({ feedName, itemId }: NewsItemRequest) {
  const request = useMemo(() => ({ feedName, itemId }), [feedName, itemId]);
  const latest = useAppSelector(NewsItemSelectors.makeGetState());
  const { result, fetch } = useOwnResult(latest, request, NewsItemActions.fetchRequest);
  return { article: result?.error ? undefined : result?.data, isLoading: !result, fetch };
}

const LINE_BREAK = /<br *\/?>/gi;
const BOLD_IMAGE_MARKER = /\*\*!(\[.*?\])\*\*/g;

/** Turns the markup that news feeds leave in an article into plain Markdown. */
export const prepareBody = (body: string) =>
  body.replace(LINE_BREAK, '\r\n\n').replace(BOLD_IMAGE_MARKER, '$1');

const styles = StyleSheet.create({
  column: {
    width: '100%',
    maxWidth: StyleMetrics.MAX_TABLET_CONTENT_WIDTH,
    alignSelf: 'center',
    gap: StyleMetrics.GUTTER_SMALL,
    paddingHorizontal: isTablet ? 0 : StyleMetrics.CONTENT_PADDING,
    paddingBottom: StyleMetrics.CONTENT_PADDING + StyleMetrics.BOTTOM_SPACE_HEIGHT,
  },
  title: { color: StyleMetrics.WHITE_COLOR, fontSize: StyleMetrics.FONT_SIZE_TITLE },
});
