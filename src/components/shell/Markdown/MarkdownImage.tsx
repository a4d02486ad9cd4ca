import { SizedImage, useImageSize } from '@/components/ui/Image';

interface Props {
  uri: string;
  label: string;
}

/** Fills the width of the text and keeps its aspect ratio. */
export function MarkdownImage({ uri, label }: Props) {
  const size = useImageSize(uri);
  if (!size) return null;
  return (
    <SizedImage
      source={{ uri }}
      alt={label}
      style={{ width: '100%', maxWidth: size.width, aspectRatio: size.width / size.height }}
    />
  );
}
