/**
 * Derives the Side type from one list, home first.
 */
export const SIDES = ['home', 'away'] as const;
export type Side = (typeof SIDES)[number];

export const opposite = (side: Side): Side => (side === 'home' ? 'away' : 'home');
