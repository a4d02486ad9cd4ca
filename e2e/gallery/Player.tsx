/*
 * Runs the video player over a playlist of five episodes that share one film. The index of the
 * current episode is the only playlist state: getSource turns it into a source, and when the
 * player requests another episode, the id is looked up and its index stored, which renders the
 * player with the new source. The shape of the window decides between full screen and a 16:9 box.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { useDimensions } from '@/components/contexts/DimensionContext';
import { useRealm } from '@/components/contexts/RealmContext';
import type { PlayerCommands } from '@/components/player/PlayerView';
import { VideoPlayer } from '@/components/player/VideoPlayer';
import type { PlayerSource } from '@/services/player';
import { en_US } from '@/services/translations/en_US';
import { getImageUrl } from './getImageUrl';

const query = new URLSearchParams(location.search);
/**
 * Has to be in the address: a missing parameter gives null, which the template strings below would
 * turn into the word null.
 */
const backend = query.get('backend');
const FILM = `${backend}/media/films/long-light`;

/**
 * Ids start at 1 and indices at 0, so the two must not be mixed: the episode at index 1 has id 2.
 */
const items = (['mountains', 'sea', 'forest', 'desert', 'city'] as const).map((scene, index) => ({
  id: index + 1,
  type: 'VOD' as const,
  title: `Episode ${index + 1}: a long morning, seen from the ${scene}`,
  thumbnailUrl: getImageUrl(scene, index),
  duration: 64,
}));

/** The last two take a quarter of one image each, as tiles of a sprite sheet. */
const annotations = [
  { position: 0, name: 'Without a thumbnail', thumbnail: null },
  { position: 16, name: 'A whole image', thumbnail: `${FILM}/preview-05.jpg` },
  { position: 32, name: 'Top left', thumbnail: `${FILM}/preview-05.jpg#xywh=0,0,80,45` },
  { position: 48, name: 'Further in', thumbnail: `${FILM}/preview-05.jpg#xywh=80,45,80,45` },
];

/**
 * An index outside the list does not throw; it gives id 0, an empty title and no image, with the
 * same film. The source's own title is in upper case, while titleInfo and the partial information
 * keep the spelling of the list.
 */
function getSource(index: number): PlayerSource {
  const { id = 0, title = '', thumbnailUrl } = items[index] ?? {};
  return {
    id: String(id),
    uri: `${FILM}/master.m3u8`,
    type: 'VOD',
    title: title.toUpperCase(),
    titleInfo: { title, description: '', external: false },
    imageUri: thumbnailUrl,
    partialVideoInformation: { title },
    subtitles: [],
    progressUpdateInterval: 6,
    config: {
      beacon: { url: `${backend}/beacon/dev`, authUrl: '' },
      muxData: {
        envKey: '',
        subPropertyId: 'gallery',
        playerName: 'Gallery',
        videoId: String(id),
        videoStreamType: 'on-demand',
        videoIsLive: false,
        viewerUserId: '',
      },
    },
  };
}

/** A playlist, in full screen when the window is wider than high. */
export function Player() {
  const { colors, fonts } = useRealm().theme;
  const window = useDimensions();
  const player = useRef<PlayerCommands>(null);
  // Starts on the second episode, so that there is one before it and there are others after it.
  const [headIndex, setHeadIndex] = useState(1);
  const [isStatsOpen, setIsStatsOpen] = useState(false);
  // Built again on every render, so opening the statistics also hands the player a new object,
  // though with the same id and contents.
  const source = getSource(headIndex);
  const isFullScreen = window.width > window.height;
  // In a window of 400 by 800 the player is 400 wide and 400 * 9 / 16 = 225 high; in one of 800 by
  // 400 it fills the window.
  const size = {
    width: window.width,
    height: isFullScreen ? window.height : (window.width * 9) / 16,
  };

  // The negative margin cancels the padding around the page, without which a player as wide as the
  // window would be pushed out of it.
  return (
    <View style={{ ...size, margin: -16 }}>
      <VideoPlayer
        {...size}
        ref={player}
        source={source}
        partialVideoInformation={{
          title: source.title,
          imageUri: source.imageUri,
          description: 'Eleven mornings on one ridge.',
        }}
        annotations={annotations}
        upNext={{ items, headIndex }}
        isFullScreen={isFullScreen}
        isStatsOpen={isStatsOpen}
        matchId={1}
        selectedLanguage="en_US"
        translations={en_US}
        theme={{
          colors: { accentColor: colors.primary },
          fonts: {
            primaryFontName: fonts.primaryName,
            secondaryFontName: fonts.secondaryName,
            tertiaryFontName: fonts.tertiaryName,
          },
        }}
        onRequestPlayNextSource={({ id }) => setHeadIndex(items.findIndex(it => it.id === id))}
        onStatsButton={() => setIsStatsOpen(!isStatsOpen)}
      />
    </View>
  );
}
