import { processColor } from 'react-native';

function getChannels(colour: string) {
  const argb = Number(processColor(colour) ?? 0);
  return [(argb >> 16) & 255, (argb >> 8) & 255, argb & 255] as const;
}

/** Accepts any colour format that style sheets accept. */
export const withOpacity = (colour: string, opacity: number) =>
  `rgba(${getChannels(colour).join(', ')}, ${opacity})`;

/** Translucent white, for lines, panels and secondary text on a dark background. */
export const white = (opacity: number) => `rgba(255, 255, 255, ${opacity})`;

/** Blends in `other` by `share`, from 0 to 1. */
export function mix(colour: string, other: string, share: number) {
  const others = getChannels(other);
  const mixed = getChannels(colour).map((channel, index) =>
    Math.round(channel + ((others[index] ?? channel) - channel) * share),
  );
  return `rgb(${mixed.join(', ')})`;
}

/** A slightly lighter shade, for bars and panels on that colour. */
export const tint = (colour: string) => mix(colour, '#FFFFFF', 0.08);
