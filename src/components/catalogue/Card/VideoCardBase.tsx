import type { ReactNode } from 'react';
import { View } from 'react-native';
import {
  AccessTypes,
  type ContentId,
  type ContentItem,
  DisplayMode,
  type EContentType,
} from '@/api/contentModel';
import type { ImageSource } from '@/assets/images';
import { useRealm } from '@/components/contexts/RealmContext';
import { navigateToVideoIfHasAccess } from '@/routing/accessGate';
import { getLabel } from '@/services/translations';
import type { AdConfig, RelatedVideoPayload } from '@/store/video/types';
import { WhereToWatch } from '../WhereToWatch';
import { Card4K, CardAudioOnly, CardIcon } from './badges';
import { CardImage } from './CardImage';
import { CardTitle } from './CardTitle';
import { CardTouchable } from './CardTouchable';
import { styles } from './styles';

/** What the video of a card is opened with. */
export interface VideoContext {
  componentId: string;
  adConfig?: AdConfig;
  relatedVideoPayload?: RelatedVideoPayload;
  playlistId?: ContentId;
  seasonId?: ContentId;
  shouldPlayOffline?: boolean;
}

export interface VideoCardBaseProps extends VideoContext {
  id: ContentId;
  type: EContentType;
  title?: string;
  thumbnailUrl?: string;
  posterUrl?: string;
  isPoster?: boolean;
  cardWidth: number;
  cardHeight: number;
  placeholder?: ImageSource;
  accessLevel?: AccessTypes;
  localBroadcasters?: ContentItem['localBroadcasters'];
  /** Of the item's streams, in pixels. */
  maxHeight?: number;
  isAudioOnly?: boolean;
  /** In a row of two lines. */
  half?: boolean;
  /** Shows the picture alone. */
  hideMetadata?: boolean;
  testID?: string;
}

interface Props extends VideoCardBaseProps {
  /** What the badges say, for those who hear the card. */
  badgeLabel?: string;
  /** Badges on the picture. */
  children?: ReactNode;
}

const HEIGHT_OF_4K = 2160;

/** In lower cards, the second line of a title would run into what stands above it. */
const ROOMY = 100;
const ROOMY_ENOUGH_FOR_WHERE_TO_WATCH = 130;

/** What is in the way of watching, if anything. */
function useObstacle(accessLevel?: AccessTypes) {
  const isBlocked = accessLevel === AccessTypes.GEOBLOCKED;
  const showsBlocked = useRealm().geoBlockedContentDisplayMode === DisplayMode.SHOW;
  if (isBlocked) return showsBlocked ? 'watchElsewhere' : 'blocked';
  return accessLevel === AccessTypes.GRANTED ? undefined : 'signIn';
}

const OBSTACLE_LABELS = {
  blocked: 'wtwNotAvailable',
  watchElsewhere: 'wtwNotAvailable',
  signIn: 'signInToWatch',
} as const;

export function VideoCardBase({
  title,
  thumbnailUrl,
  posterUrl,
  isPoster = false,
  cardWidth,
  cardHeight,
  placeholder,
  accessLevel,
  localBroadcasters = [],
  maxHeight = 0,
  isAudioOnly = false,
  half = false,
  hideMetadata = false,
  componentId,
  testID,
  badgeLabel,
  children,
  ...video
}: Props) {
  const obstacle = useObstacle(accessLevel);
  const [broadcaster] = localBroadcasters;
  const is4K = maxHeight >= HEIGHT_OF_4K;
  const isRoomy =
    cardHeight >= (obstacle === 'watchElsewhere' ? ROOMY_ENOUGH_FOR_WHERE_TO_WATCH : ROOMY);
  const isCrowded = !isRoomy && (obstacle !== undefined || is4K || isAudioOnly);
  const elsewhere =
    broadcaster && obstacle === 'watchElsewhere'
      ? `${getLabel('availableOn')} ${broadcaster.name}`
      : obstacle && getLabel(OBSTACLE_LABELS[obstacle]);

  return (
    <CardTouchable
      label={[title, badgeLabel, elsewhere]}
      onPress={() => navigateToVideoIfHasAccess(componentId, video)}
      testID={testID}
    >
      <CardImage
        width={cardWidth}
        height={cardHeight}
        placeholder={placeholder}
        thumbnailUrl={(isPoster && posterUrl) || thumbnailUrl}
        hasGradient={!isPoster}
      />
      {obstacle === 'watchElsewhere' && (
        <View style={styles.whereToWatch}>
          <View style={styles.withinCard}>
            <WhereToWatch featured={isRoomy} logoUrl={broadcaster?.logo} name={broadcaster?.name} />
          </View>
        </View>
      )}
      {obstacle && obstacle !== 'watchElsewhere' && <CardIcon icon="Lock" half={half} />}
      {children}
      {!hideMetadata && !isPoster && (
        <View style={[styles.metadata, { width: cardWidth }]} pointerEvents="none">
          {is4K && <Card4K half={half} />}
          {isAudioOnly && <CardAudioOnly half={half} />}
          <CardTitle title={title} half={half} lines={isCrowded ? 1 : 2} />
        </View>
      )}
    </CardTouchable>
  );
}
