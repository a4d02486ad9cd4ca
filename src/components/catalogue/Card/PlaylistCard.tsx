/*
 * Renders a playlist as an image with optional texts and a video count, and opens it as a series
 * or a playlist when pressed. The image type selects among the playlist's image urls, with the
 * small cover as the fallback. Title and description can be overridden for display, but a press
 * still uses the playlist itself.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { type ContentItem, PlaylistImageTypes, PlaylistTypes } from '@/api/contentModel';
import type { ImageSource } from '@/assets/images';
import { Gradient } from '@/components/ui/Gradient';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { navigateToPlaylist, navigateToSeries } from '@/navigation';
import { CardDescription, CardVideoCount, getVideoCount } from './badges';
import { CARD_GRADIENT, CardImage } from './CardImage';
import { CardTitle, useTitleScale } from './CardTitle';
import { CardTouchable } from './CardTouchable';
import { styles } from './styles';

interface Props {
  playlist: ContentItem;
  playlistImageType?: PlaylistImageTypes;
  cardWidth: number;
  cardHeight: number;
  placeholder?: ImageSource;
  componentId: string;
  hideMetadata?: boolean;
  /** `title` and `description` override those of the playlist. */
  title?: string;
  description?: string;
  testID?: string;
}

/**
 * An empty or missing title or poster image falls back to the small cover, as does any other image
 * type.
 */
function getImageUrl(playlist: ContentItem, type?: PlaylistImageTypes) {
  const { titleUrl, posterUrl, smallCoverUrl } = playlist;
  if (type === PlaylistImageTypes.TITLE) return titleUrl || smallCoverUrl;
  return (type === PlaylistImageTypes.POSTER && posterUrl) || smallCoverUrl;
}

export const PlaylistCard = memo(function PlaylistCard({
  playlist,
  playlistImageType,
  cardWidth,
  cardHeight,
  placeholder,
  componentId,
  hideMetadata = false,
  title = playlist.title,
  description = playlist.description,
  testID,
}: Props) {
  const fontSize = useTitleScale() * StyleMetrics.FONT_SIZE_TITLE;
  // A missing count becomes NaN instead of 0. The same number feeds the label and the badge, so
  // both describe the same count.
  const vodCount = Number(playlist.vodCount);

  // A season is opened by its id alone, while other playlists are passed on whole.
  function open() {
    if (playlist.playlistType === PlaylistTypes.SEASON) navigateToSeries(componentId, playlist.id);
    else navigateToPlaylist(componentId, { playlistInfo: playlist });
  }

  // Hiding the metadata removes the gradient, title and description, but the video count stays and
  // the label still contains the title. An empty `description` overrides the playlist's own and
  // shows none, because defaults apply to undefined alone.
  return (
    <CardTouchable label={[title, getVideoCount(vodCount)]} onPress={open} testID={testID}>
      <CardImage
        width={cardWidth}
        height={cardHeight}
        placeholder={placeholder}
        thumbnailUrl={getImageUrl(playlist, playlistImageType)}
      />
      {!hideMetadata && (
        <>
          <Gradient colors={CARD_GRADIENT} />
          <View style={styles.playlistTexts}>
            <CardTitle
              title={title}
              containerStyle={styles.inFlow}
              textStyle={{ fontSize, lineHeight: 1.2 * fontSize }}
            />
            {!!description && <CardDescription description={description} />}
          </View>
        </>
      )}
      <CardVideoCount vodCount={vodCount} />
    </CardTouchable>
  );
});
