import { SizedImage, usePictureSize } from '@/components/ui/Image';

interface Props {
  uri: string;
  label: string;
}

/** As wide as the text, in its own shape. */
export function Picture({ uri, label }: Props) {
  const size = usePictureSize(uri);
  if (!size) return null;
  return (
    <SizedImage
      source={{ uri }}
      alt={label}
      style={{ width: '100%', maxWidth: size.width, aspectRatio: size.width / size.height }}
    />
  );
}
