import { useEffect, useState } from 'react';
import { Image } from 'react-native';

interface Size {
  width: number;
  height: number;
}

/** The pixels of a remote picture. A picture that cannot be measured has none. */
export function usePictureSize(uri: string | undefined): Size | undefined {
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
