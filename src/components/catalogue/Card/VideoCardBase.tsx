import type { ReactNode } from 'react';
import { View } from 'react-native';
import {
  AccessTypes,
  type ContentId,
  type ContentItem,
  DisplayMode,
  type EContentType,
  isWatchable,
} from '@/api/contentModel';
import type { ImageSource } from '@/assets/images';
import { useRealm } from '@/components/contexts/RealmContext';
import { navigateToVideoIfHasAccess } from '@/routing/accessGate';
import { getLabel } from '@/services/translations';
import type { AdConfig, RelatedVideoPayload } from '@/store/video/types';
import { WhereToWatch } from '../WhereToWatch';
import { Card4K, CardAudioOnly, CardIcon, isIn4K } from './badges';
import { CardImage } from './CardImage';
import { CardTitle } from './CardTitle';
import { CardTouchable } from './CardTouchable';
import { styles } from './styles';

/** The props that a card passes on when it opens its video. */
export interface VideoContext {
  componentId: string;
  adConfig?: AdConfig;
  relatedVideoPayload?: RelatedVideoPayload;
  playlistId?: ContentId;
  seasonId?: ContentId;
  watchlistId?: ContentId;
  watchlistOwnerId?: ContentId;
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
  /** The height of the item's best stream, in pixels. */
  maxHeight?: number;
  isAudioOnly?: boolean;
  /** Set for the smaller cards of a double row. */
  half?: boolean;
  /** Shows only the image. */
  hideMetadata?: boolean;
  testID?: string;
}

interface Props extends VideoCardBaseProps {
  /** The text of the badges, for the accessibility label. */
  badgeLabel?: string;
  /** A button covers the top corner, so the badges there move aside. */
  hasCornerButton?: boolean;
  /** Badges over the image. */
  children?: ReactNode;
}

/** Below these card heights, a second title line would overlap the badges. */
const MIN_TALL_HEIGHT = 100;
const MIN_TALL_HEIGHT_WITH_BROADCASTER = 130;

/** Returns why the user cannot watch the video, if there is a reason. */
function useRestriction(accessLevel?: AccessTypes) {
  const isBlocked = accessLevel === AccessTypes.GEOBLOCKED;
  const showsBlocked = useRealm().geoBlockedContentDisplayMode === DisplayMode.SHOW;
  if (isBlocked) return showsBlocked ? 'watchElsewhere' : 'blocked';
  return isWatchable({ accessLevel }) ? undefined : 'signIn';
}

const RESTRICTION_LABELS = {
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
  maxHeight,
  isAudioOnly = false,
  half = false,
  hideMetadata = false,
  componentId,
  testID,
  badgeLabel,
  hasCornerButton = false,
  children,
  ...video
}: Props) {
  const restriction = useRestriction(accessLevel);
  const [broadcaster] = localBroadcasters;
  const corner = hasCornerButton ? styles.besideDownload : undefined;
  const is4K = isIn4K(maxHeight);
  const isTall =
    cardHeight >=
    (restriction === 'watchElsewhere' ? MIN_TALL_HEIGHT_WITH_BROADCASTER : MIN_TALL_HEIGHT);
  const isCrowded = !isTall && (restriction !== undefined || is4K || isAudioOnly);
  const restrictionLabel =
    broadcaster && restriction === 'watchElsewhere'
      ? `${getLabel('availableOn')} ${broadcaster.name}`
      : restriction && getLabel(RESTRICTION_LABELS[restriction]);

  return (
    <CardTouchable
      label={[title, badgeLabel, restrictionLabel]}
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
      {restriction === 'watchElsewhere' && (
        <View style={styles.whereToWatch}>
          <View style={styles.withinCard}>
            <WhereToWatch featured={isTall} logoUrl={broadcaster?.logo} name={broadcaster?.name} />
          </View>
        </View>
      )}
      {restriction && restriction !== 'watchElsewhere' && (
        <CardIcon icon="Lock" half={half} containerStyles={corner} />
      )}
      {children}
      {!hideMetadata && !isPoster && (
        <View style={[styles.metadata, { width: cardWidth }]} pointerEvents="none">
          {is4K && <Card4K half={half} containerStyle={corner} />}
          {isAudioOnly && <CardAudioOnly half={half} containerStyle={corner} />}
          <CardTitle title={title} half={half} isCrowded={isCrowded} />
        </View>
      )}
    </CardTouchable>
  );
}
