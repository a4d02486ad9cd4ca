/** Line icons, 24 units square. */
const ICONS = {
  ball: 'M12 3a9 9 0 1 0 .1 0ZM12 8l4 3-1.5 4.5h-5L8 11ZM12 3v5M3.5 9.5L8 11M20.5 9.5L16 11M7 19.5l2.5-4M17 19.5l-2.5-4',
  bolt: 'M13 3L5 14h6l-1 7 9-12h-6Z',
  book: 'M12 6c-2-2-5-2-8-2v14c3 0 6 0 8 2 2-2 5-2 8-2V4c-3 0-6 0-8 2Zv14',
  bulb: 'M9 18h6M10 21h4M12 3a6 6 0 0 0-3.5 11v2h7v-2A6 6 0 0 0 12 3Z',
  calendar: 'M4 6h16v14H4ZM4 10h16M8 3v4M16 3v4',
  clock: 'M12 3a9 9 0 1 0 .1 0ZM12 7v5l3.5 2',
  compass: 'M12 3a9 9 0 1 0 .1 0ZM15.5 8.5l-2 5-5 2 2-5Z',
  eye: 'M2.5 12C6 6.5 18 6.5 21.5 12 18 17.5 6 17.5 2.5 12ZM12 9.5a2.5 2.5 0 1 0 .1 0Z',
  film: 'M4 5h16v14H4ZM8 5v14M16 5v14M4 9.7h4M4 14.3h4M16 9.7h4M16 14.3h4',
  flag: 'M6 21V4c4-2 8 2 12 0v9c-4 2-8-2-12 0',
  gift: 'M4 9h16v4H4ZM5.5 13v8h13v-8M12 9v12M12 9c-6 0-5-6-2-5 1.5.5 2 3 2 5 0-2 .5-4.5 2-5 3-1 4 5-2 5Z',
  globe: 'M12 3a9 9 0 1 0 .1 0ZM3 12h18M12 3c-5 5-5 13 0 18M12 3c5 5 5 13 0 18',
  glove: 'M7 20v-5c-3-2-4-10 2-11h5c4 0 5 3 4 7l-2 4v5ZM7 17h9M9 10c3 1 5 0 5-2',
  golf: 'M9 19V3l9 4-9 4M5 20c3-2 11-2 14 0',
  heart: 'M12 20C5 15 3 12 3 8.5 3 4 9 3 12 7.5 15 3 21 4 21 8.5 21 12 19 15 12 20Z',
  home: 'M4 11l8-7 8 7v9h-5.5v-6h-5v6H4Z',
  horseshoe: 'M6 20H3.5C2 10 5 4 12 4s10 6 8.5 16H18C20 11 17 7.5 12 7.5S4 11 6 20Z',
  layers: 'M12 4l9 4.5-9 4.5-9-4.5ZM3 12.5l9 4.5 9-4.5M3 16.5l9 4.5 9-4.5',
  live: 'M12 10.5a1.5 1.5 0 1 0 .1 0ZM8 8a5.5 5.5 0 0 0 0 8M16 8a5.5 5.5 0 0 1 0 8M5 5a10 10 0 0 0 0 14M19 5a10 10 0 0 1 0 14',
  mountain: 'M2.5 19l7-13 4 7 2-3 6 9Z',
  music: 'M9 18V5l10-2v13M6.5 15.5a2.5 2.5 0 1 0 .1 0ZM16.5 13.5a2.5 2.5 0 1 0 .1 0Z',
  news: 'M4 5h13v14H6c-1 0-2-1-2-2ZM17 9h3v8c0 1-1 2-2 2M7 9h7M7 12h7M7 15h4',
  people: 'M9 5a3 3 0 1 0 .1 0ZM3 19c0-7 12-7 12 0M16 6a2.5 2.5 0 1 1 0 5M17 14c3 0 4 2 4 5',
  play: 'M7 4l12 8-12 8Z',
  search: 'M10.5 4a6.5 6.5 0 1 0 .1 0ZM15.5 15.5L21 21',
  series: 'M4 9h16v11H4ZM6 6h12M8 3h8',
  smile: 'M12 3a9 9 0 1 0 .1 0ZM8 14c2 3 6 3 8 0M9 9v1M15 9v1',
  star: 'M12 3l2.7 5.9 6.3.7-4.7 4.3 1.3 6.3L12 17l-5.6 3.2 1.3-6.3L3 9.6l6.3-.7Z',
  sun: 'M12 8a4 4 0 1 0 .1 0ZM12 2v3M12 19v3M2 12h3M19 12h3M5 5l2 2M17 17l2 2M19 5l-2 2M7 17l-2 2',
  trophy: 'M7 4h10v6a5 5 0 0 1-10 0ZM7 6H4c0 4 1 5 3 5M17 6h3c0 4-1 5-3 5M12 15v3M8 20h8',
  tv: 'M3 7h18v12H3ZM8 3l4 4 4-4',
} as const;

/**
 * Taken from the table's keys, so a new icon extends the type by itself.
 */
export type IconName = keyof typeof ICONS;

/**
 * Checks own keys only. With the `in` operator, inherited names such as "toString" would pass and
 * put a function's source into the path. A true result also narrows the string, which lets `icon`
 * index the table with it.
 */
const isIcon = (name: string): name is IconName => Object.hasOwn(ICONS, name);

/**
 * Accepts any string because the name can come straight from a URL: one that is not in the table
 * gives the play triangle instead of an error, and the name itself never enters the markup. The
 * fill is off, so closed shapes stay outlines. The stroke is in the same units as the 24-unit
 * square and grows with it: at 240 pixels a line is 18 pixels thick.
 */
export const icon = (name: string) =>
  `<path d="${ICONS[isIcon(name) ? name : 'play']}" fill="none" stroke="#fff" stroke-width="1.8" stroke-linecap="round" stroke-linejoin="round"/>`;
