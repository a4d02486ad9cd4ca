import { circle, type Drawing, dot, rect } from './drawing';
import { general } from './general';
import { sports } from './sports';

const TICKET =
  'M3.5 7.25a1.5 1.5 0 0 1 1.5-1.5h14a1.5 1.5 0 0 1 1.5 1.5v2.5a2.25 2.25 0 0 0 0 4.5v2.5a1.5 1.5 0 0 1-1.5 1.5H5a1.5 1.5 0 0 1-1.5-1.5v-2.5a2.25 2.25 0 0 0 0-4.5z';
const GLOVE =
  'M7.5 16.25C5.5 14.5 4.5 12 4.5 9.25 4.5 5.75 7 3.5 11 3.5h2.25c4 0 6.25 2 6.25 5.5 0 3-1 5.5-2.75 7.25z';
const BARS = rect(3.75, 12, 4, 8.25, 1) + rect(10, 3.75, 4, 16.5, 1) + rect(16.25, 8, 4, 12.25, 1);

/** Each tab has an outline icon, and most have a filled one for the selected state. */
export const tabIcons = {
  browse: general.Browse,
  browseFilled: { solids: general.Browse.lines },
  catalog: { lines: `${rect(3.5, 9.5, 17, 11, 2)}M5.75 6.25h12.5M8 3h8` },
  epg: {
    lines: `${rect(3.5, 4.25, 17, 15.5, 2)}M3.5 9.4h17M3.5 14.6h17M10 4.25V9.4M14.5 9.4v5.2M8.5 14.6v5.15`,
  },
  epgFilled: {
    solids: `${rect(4, 5, 4, 2.25)}${rect(12, 5, 8, 2.25)}${rect(4, 10.875, 8.5, 2.25)}${rect(16.5, 10.875, 3.5, 2.25)}${rect(4, 16.75, 2.5, 2.25)}${rect(10.5, 16.75, 9.5, 2.25)}`,
  },
  epgVideo: {
    lines: `${rect(3, 4.25, 18, 12.75, 2)}M8.5 20.5h7`,
    solids: 'M10.5 8.6v4.1l3.4-2.05z',
  },
  glove: { lines: `${GLOVE}M7.5 16.25v4.25h9.25v-4.25M9 11.75c0-1.7 1.1-2.75 2.9-2.75h3.1` },
  gloveFilled: {
    solids: `M7.75 14.5C5.7 13.3 4.5 11.5 4.5 9c0-3.5 2.5-5.5 6.5-5.5h2.25c4 0 6.25 2 6.25 5.5 0 2.4-.9 4.3-2.5 5.5zM7.4 12.4c0-3.2 1.7-5 4.6-5h3.25v3.4H12.1c-1 0-1.3.5-1.3 1.6z${rect(7.75, 18.25, 9.25, 2)}`,
  },
  home: general.Home,
  homeFilled: { solids: 'M3.5 10.75L12 3.75l8.5 7v9.75h-5.25v-5.75h-6.5v5.75H3.5z' },
  liveStat: { lines: BARS },
  liveStatFilled: {
    solids: `${rect(4, 12.5, 2.75, 7.5)}${rect(10.625, 4, 2.75, 16)}${rect(17.25, 8.5, 2.75, 11.5)}`,
  },
  news: {
    lines:
      'M17 20.5H5.5a2 2 0 0 1-2-2v-13a2 2 0 0 1 2-2H15a2 2 0 0 1 2 2v13.25a1.75 1.75 0 0 0 3.5 0V9.5H17M18.75 20.5H17M7.25 8h6M7.25 12h6M7.25 16h3',
  },
  newsFilled: {
    solids: `${rect(4, 4.25, 12, 15.5)}${rect(6.5, 7, 7, 3.5)}${rect(6.5, 13.25, 4.5, 3.5)}`,
    lines: 'M19.75 10v9',
  },
  ppv: { lines: `${TICKET}${dot(14.5, 9.25)}${dot(14.5, 12)}${dot(14.5, 14.75)}` },
  ppvFilled: { solids: `${TICKET}${rect(13, 8.5, 3.25, 7)}` },
  schedule: general.Schedule,
  scheduleFilled: { solids: 'M4 6h16v1.5H4zM4 11.25h16V20H4z', lines: 'M8 3v3M16 3v3' },
  search: general.Search,
  searchFilled: { lines: `${circle(10.75, 10.75, 6.5)}M15.75 15.75l4.5 4.5`, pen: 3 },
  standings: sports.Standings,
  standingsFilled: sports.StandingsFilled,
  watch: { lines: circle(12, 12, 8.75), solids: 'M10.5 9v6l4.5-3z' },
  watchFilled: { solids: `${circle(12, 12, 8.75)}M8.9 6.7v10.6l8-5.3z` },
} satisfies Record<string, Drawing>;
