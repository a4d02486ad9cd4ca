import { Pressable } from 'react-native';
import { deviceFrame } from '@/platform/deviceFrame';
import { createCastPort } from './createCastPort';
import type { CastButtonProps } from './types';

/** In a browser, the only receiver is the TV of the device page. */
export const cast = createCastPort(async () => deviceFrame?.cast);

export const CastButton = ({ accessibilityLabel, style, children }: CastButtonProps) => (
  <Pressable
    role="button"
    aria-label={accessibilityLabel}
    disabled={!accessibilityLabel}
    style={style}
    onPress={() => deviceFrame?.cast.showDialog()}
  >
    {children}
  </Pressable>
);
