import { memo } from 'react';
import { images } from '@/assets/images';
import { ProgressiveImage } from '@/components/ui/Image';

interface Props {
  logoUrl?: string;
  size?: number;
}

/** A club's crest, or the placeholder while it loads and when it is missing. */
export const LogoImage = memo(function LogoImage({ logoUrl = '', size = 36 }: Props) {
  return (
    <ProgressiveImage
      source={{ uri: logoUrl }}
      placeholder={images.footballTeamPlaceholderLogo}
      resizeMode="contain"
      width={2 * size}
      height={2 * size}
      style={{ width: size, height: size }}
    />
  );
});
