import { images } from '@/assets/images';
import { ProgressiveImage } from '@/components/ui/Image';

interface Props {
  uri?: string;
  width: number;
  height: number;
}

/** Twice the rendered size keeps a portrait sharp on dense screens. */
const REQUEST_SCALE = 2;

export const Headshot = ({ uri, width, height }: Props) => (
  <ProgressiveImage
    source={uri ? { uri } : images.headshotPlaceholder}
    placeholder={images.headshotPlaceholder}
    resizeMode="contain"
    width={width * REQUEST_SCALE}
    height={height * REQUEST_SCALE}
    style={{ width, height }}
  />
);
