import { type Ref, useImperativeHandle, useState } from 'react';
import { View } from 'react-native';
import type { ContentId } from '@/api/contentModel';
import { images } from '@/assets/images';
import { useRealm } from '@/components/contexts/RealmContext';
import { ProgressiveImage } from '@/components/ui/Image';
import { getStatusBarHeight, StyleMetrics } from '@/components/ui/StyleMetrics';
import { getImageHeight, isTablet } from '@/services/utilities';
import type { AdConfig } from '@/store/video/types';
import { styles } from './styles';

interface Video {
  id?: ContentId;
  type: string;
  thumbnailUrl?: string;
  adConfig?: AdConfig;
}

export interface EmbeddedPlayer {
  play(video: Video): void;
}

interface Props extends Video {
  ref?: Ref<EmbeddedPlayer>;
  componentId: string;
}

/** A stand-in for the inline player above a section: it shows the channel's thumbnail. */
export function VideoEmbed({ ref, thumbnailUrl: firstThumbnail }: Props) {
  const { primary } = useRealm().theme.colors;
  const [thumbnailUrl, setThumbnailUrl] = useState(firstThumbnail);
  useImperativeHandle(ref, () => ({ play: video => setThumbnailUrl(video.thumbnailUrl) }), []);

  const width = StyleMetrics.DEVICE_WIDTH / (isTablet ? 2 : 1);
  return (
    <View style={[styles.frame, { borderBottomColor: primary }]}>
      <View style={{ marginTop: getStatusBarHeight() }}>
        <ProgressiveImage
          source={{ uri: thumbnailUrl ?? '' }}
          placeholder={images.videoPlaceholder}
          width={width}
          height={getImageHeight(width)}
        />
      </View>
    </View>
  );
}
