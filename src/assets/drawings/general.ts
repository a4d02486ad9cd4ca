import { circle, type Drawing, dot, rect } from './drawing';

const RING = circle(12, 12, 8.75);
const CALENDAR = `${rect(3.5, 5, 17, 15.5, 2)}M3.5 10h17M8 2.75v4M16 2.75v4`;
const STAR = 'M12 3.25l2.75 5.7 6.25.8-4.6 4.3 1.2 6.2-5.6-3.05-5.6 3.05 1.2-6.2-4.6-4.3 6.25-.8z';
const CHEVRON_LEFT = 'M15 5.5L8.5 12l6.5 6.5';
const CHEVRON_RIGHT = 'M9 5.5l6.5 6.5L9 18.5';

export const arrows = {
  ArrowDown: { lines: 'M5.5 9l6.5 6.5L18.5 9' },
  ArrowDownFilled: { solids: 'M9.5 4h5v8.5h4L12 20l-6.5-7.5h4z' },
  ArrowLeft: { lines: CHEVRON_LEFT },
  ArrowRight: { lines: CHEVRON_RIGHT },
  ArrowUp: { lines: 'M5.5 15L12 8.5l6.5 6.5' },
  ArrowUpFilled: { solids: 'M9.5 20h5v-8.5h4L12 4l-6.5 7.5h4z' },
  TriangleDown: { solids: 'M6.5 9.5h11L12 15.5z' },
  TriangleUp: { solids: 'M6.5 14.5h11L12 8.5z' },
  LiveArrow: { lines: 'M4 12h15.5M13.5 6l6 6-6 6' },
} satisfies Record<string, Drawing>;

export const general = {
  Home: {
    lines:
      'M3.5 10.75L12 3.75l8.5 7V19a1.5 1.5 0 0 1-1.5 1.5H5A1.5 1.5 0 0 1 3.5 19zM9.5 20.5v-6h5v6',
  },
  Browse: {
    lines:
      rect(4, 4, 6, 6, 1) + rect(14, 4, 6, 6, 1) + rect(4, 14, 6, 6, 1) + rect(14, 14, 6, 6, 1),
  },
  Search: { lines: `${circle(10.75, 10.75, 7.25)}M16 16l4.75 4.75` },
  Schedule: { lines: CALENDAR },
  Settings: {
    lines: `M3.5 7.5h8.75M17.75 7.5h2.75M3.5 16.5h2.75M11.75 16.5h8.75${circle(15, 7.5, 2.75)}${circle(9, 16.5, 2.75)}`,
  },
  Hamburger: { lines: 'M3.5 6.5h17M3.5 12h17M3.5 17.5h17' },
  ThreeDotsMenu: { solids: circle(5.5, 12, 0.75) + circle(12, 12, 0.75) + circle(18.5, 12, 0.75) },
  VerticalDots: { solids: circle(12, 5.5, 0.75) + circle(12, 12, 0.75) + circle(12, 18.5, 0.75) },
  Close: { lines: 'M5.5 5.5l13 13M18.5 5.5l-13 13' },
  Plus: { lines: 'M12 4.5v15M4.5 12h15' },
  Tick: { lines: 'M4.5 12.75l5 5L19.5 6.75' },
  Info: { lines: `${RING}M12 11.25v5${dot(12, 7.75)}` },
  Error: {
    lines: `M10.7 4.5L2.9 18a1.5 1.5 0 0 0 1.3 2.25h15.6A1.5 1.5 0 0 0 21.1 18L13.3 4.5a1.5 1.5 0 0 0-2.6 0zM12 9.5v4.25${dot(12, 16.9)}`,
  },
  Success: { lines: `${RING}M8 12.4l2.9 2.9L16 9.5` },
  Retry: { lines: 'M19.75 12a7.75 7.75 0 1 1-2.3-5.5l2.3 2.25M19.75 3.75v5h-5' },
  Clock: { lines: `${RING}M12 6.75V12l3.5 2` },
  Email: { lines: `${rect(3, 5, 18, 14, 2)}M3.75 6.75L12 13l8.25-6.25` },
  Logout: {
    lines: 'M9.5 4H6a1.5 1.5 0 0 0-1.5 1.5v13A1.5 1.5 0 0 0 6 20h3.5M10 12h10.5M16.5 8l4 4-4 4',
  },
  Lock: { lines: `${rect(5, 10.5, 14, 10, 2)}M8 10.5V7.25a4 4 0 0 1 8 0v3.25M12 14.5v2` },
  Social: {
    lines: `${circle(6, 12, 2.5)}${circle(17.5, 5.75, 2.5)}${circle(17.5, 18.25, 2.5)}M8.2 10.8l7.1-3.85M8.2 13.2l7.1 3.85`,
  },
  CheckboxBlank: { lines: rect(4, 4, 16, 16, 2.5) },
  CheckboxFilled: {
    solids: `${rect(4, 4, 16, 16, 2.5)}M10.4 17.2L6 12.8l2.1-2.1 2.2 2.2 5.5-6.1 2.3 2z`,
  },
  DragIndicator: { solids: [6, 12, 18].map(y => circle(9, y, 0.6) + circle(15, y, 0.6)).join('') },
  Clear: { lines: `${RING}M9 9l6 6M15 9l-6 6` },
  Delete: {
    lines:
      'M4 6.5h16M9 6.5V3.75h6V6.5M6 6.5l.85 12.6a1.5 1.5 0 0 0 1.5 1.4h7.3a1.5 1.5 0 0 0 1.5-1.4L18 6.5M10 10.5v6M14 10.5v6',
  },
  Save: { lines: 'M6 5.25a1.5 1.5 0 0 1 1.5-1.5h9a1.5 1.5 0 0 1 1.5 1.5v15L12 16l-6 4.25z' },
} satisfies Record<string, Drawing>;

export const contentActions = {
  AddToCalendar: { lines: `${CALENDAR}M12 12.5v5.25M9.4 15.1h5.2` },
  AddToWatchlist: {
    solids: `${rect(6, 12, 84, 4)}${rect(6, 48, 84, 4)}${rect(6, 84, 46, 4)}${rect(92, 78, 54, 4)}${rect(117, 53, 4, 46)}`,
    pen: 8,
    grid: [154, 104],
    size: [28, 28],
  },
  Watchlist: { lines: 'M3.5 6h17M3.5 12h8.5M3.5 18h8.5', solids: 'M16 12.5v6l4.5-3z' },
  History: { lines: 'M4.25 8.75a8.5 8.5 0 1 1-.7 3.75M4 4v4.75h4.75M12 7.25v5l3.25 1.9' },
  Star: { solids: STAR },
  StarOutlined: { lines: STAR },
  ThumbUp: {
    lines:
      'M7.75 10.75l3.75-7.25a2.4 2.4 0 0 1 2.4 2.4v3.35h4.6a1.9 1.9 0 0 1 1.9 2.2l-1.1 7a1.9 1.9 0 0 1-1.9 1.6H7.75zM7.75 10.75H3.75v9.3h4',
  },
  ThumbDown: {
    lines:
      'M7.75 13.25l3.75 7.25a2.4 2.4 0 0 0 2.4-2.4v-3.35h4.6a1.9 1.9 0 0 0 1.9-2.2l-1.1-7a1.9 1.9 0 0 0-1.9-1.6H7.75zM7.75 13.25H3.75v-9.3h4',
  },
  DownloadIcon: { lines: 'M12 3.5v12M6.75 10.5L12 15.75l5.25-5.25M4 20.25h16' },
  DownloadedIcon: { lines: 'M5.5 10l4.75 4.75L18.5 5.5M4 20.25h16' },
  DownloadOutlined: { lines: `${RING}M12 7.25v8.75M8.5 12.75L12 16.25l3.5-3.5` },
  Highlights: { lines: rect(3, 5, 18, 14, 2.5), solids: 'M10.25 9.5v5l4.25-2.5z' },
} satisfies Record<string, Drawing>;
