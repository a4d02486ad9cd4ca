import { Text as SystemText, type TextProps } from 'react-native';
import { MAX_FONT_SCALE } from '@/config/maxFontScale';

/** For figures and other text without a language; `VLKText` renders the rest. */
export const Text = (props: TextProps) => (
  <SystemText maxFontSizeMultiplier={MAX_FONT_SCALE} {...props} />
);
