import { useEffect, useState } from 'react';
import { Image } from 'react-native';

export interface Size {
  width: number;
  height: number;
}

/** Returns the pixel size of a remote image, or nothing while it is unknown. */
export function useImageSize(uri: string | undefined): Size | undefined {
  const [measured, setMeasured] = useState<Size & { uri: string }>();

  useEffect(() => {
    if (!uri) return;
    Image.getSize(
      uri,
      (width, height) => setMeasured({ uri, width, height }),
      () => {},
    );
  }, [uri]);

  return measured?.uri === uri ? measured : undefined;
}
