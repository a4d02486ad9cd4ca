/*
 * Shows the image components with pictures by address and one bundled tab icon. Their size arrives
 * in different ways: as width and height, through a container style, or as a width alone.
 */
import { images } from '@/assets/images';
import {
  FixedRatioImage,
  ImageBackground,
  PlaceholderImage,
  ProgressiveImage,
  SizedImage,
} from '@/components/ui/Image';
import { VLKText } from '@/components/ui/VLKText';
import { getImageUrl } from './getImageUrl';

/**
 * The tab icon may be undefined by its type, so an empty string stands in to keep the source
 * defined. It is also the one image here with a tint, and it gets no placeholder.
 */
export const Images = () => (
  <>
    <ProgressiveImage
      source={{ uri: getImageUrl('sea', 2) }}
      placeholder={images.videoPlaceholder}
      width={320}
      height={180}
    />
    <PlaceholderImage
      source={{ uri: getImageUrl('crest', 'Northfield') }}
      placeholder={images.footballTeamPlaceholderLogo}
      containerStyle={{ width: 80, height: 80 }}
    />
    <ProgressiveImage
      source={images.tabIcons.search ?? ''}
      width={48}
      height={48}
      resizeMode="contain"
      tintColor="#FF9900"
    />
    <FixedRatioImage source={{ uri: getImageUrl('logo', 'Kanal Nord') }} width={200} />
    <SizedImage source={{ uri: getImageUrl('golf', 2) }} width={160} height={90} />
    <ImageBackground source={{ uri: getImageUrl('city', 2) }} width={320} height={120}>
      <VLKText style={{ padding: 12, color: '#FFFFFF' }}>On an image</VLKText>
    </ImageBackground>
  </>
);
