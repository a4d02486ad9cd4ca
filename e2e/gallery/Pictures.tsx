/*
 * Puts the image components below each other, mostly with addresses from pictureOf and once with a
 * bundled icon. Some take a width and a height, one takes only a width, and one is sized by the
 * style of its container.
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
import { pictureOf } from './pictures';

/**
 * The fallback to an empty string is there because the search icon can be undefined by its type.
 * The text inside the last image is passed as a child, so it is drawn over the picture.
 */
export const Pictures = () => (
  <>
    <ProgressiveImage
      source={{ uri: pictureOf('sea', 2) }}
      placeholder={images.videoPlaceholder}
      width={320}
      height={180}
    />
    <PlaceholderImage
      source={{ uri: pictureOf('crest', 'Northfield') }}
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
    <FixedRatioImage source={{ uri: pictureOf('logo', 'Kanal Nord') }} width={200} />
    <SizedImage source={{ uri: pictureOf('golf', 2) }} width={160} height={90} />
    <ImageBackground source={{ uri: pictureOf('city', 2) }} width={320} height={120}>
      <VLKText style={{ padding: 12, color: '#FFFFFF' }}>On a picture</VLKText>
    </ImageBackground>
  </>
);
