import { processColor } from 'react-native';

function channelsOf(colour: string) {
  const argb = Number(processColor(colour) ?? 0);
  return [(argb >> 16) & 255, (argb >> 8) & 255, argb & 255] as const;
}

/** Any colour of the style sheets, seen through by so much. */
export const withOpacity = (colour: string, opacity: number) =>
  `rgba(${channelsOf(colour).join(', ')}, ${opacity})`;

/** As much of the second colour in the first as `share` says. */
export function mix(colour: string, other: string, share: number) {
  const others = channelsOf(other);
  const mixed = channelsOf(colour).map((channel, index) =>
    Math.round(channel + ((others[index] ?? channel) - channel) * share),
  );
  return `rgb(${mixed.join(', ')})`;
}

/** A little lighter: what lies on the colour as a bar or a panel. */
export const tint = (colour: string) => mix(colour, '#FFFFFF', 0.08);
