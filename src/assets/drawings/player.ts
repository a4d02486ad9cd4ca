import { circle, type Drawing, dot, rect } from './drawing';

export const player = {
  Play: { solids: 'M7.5 5v14l11-7z' },
  Pause: { solids: rect(6.5, 5.25, 2.75, 13.5) + rect(14.75, 5.25, 2.75, 13.5) },
  Stop: { solids: rect(6.25, 6.25, 11.5, 11.5) },
  FastRewind: { solids: 'M10.75 7v10l-6.75-5zM20 7v10l-6.75-5z' },
  IconForward: {
    lines: 'M19.5 9.5A8.25 8.25 0 1 0 20.25 13M19.9 4.25V9.5h-5.25M10 9.75L13.25 13 10 16.25',
  },
  IconRewind: {
    lines: 'M4.5 9.5A8.25 8.25 0 1 1 3.75 13M4.1 4.25V9.5h5.25M14 9.75L10.75 13 14 16.25',
  },
  SkipBackwardPanel: { lines: 'M5.5 5.5v13', solids: 'M18.5 6v12L9.75 12z' },
  SkipForward: { lines: 'M18.5 5.5v13', solids: 'M5.5 6v12l8.75-6z' },
  TurnBack: { lines: 'M5.6 6.6A9 9 0 1 1 3 13M5.6 2.6v4h4', pen: 1.4 },
  TurnForward: { lines: 'M18.4 6.6A9 9 0 1 0 21 13M18.4 2.6v4h-4', pen: 1.4 },
  Replay: { lines: 'M7 7.5A7 7 0 1 1 5 12.5M7 3.75V7.5h3.75', pen: 2 },
  PictureInPicture: { lines: rect(3, 5, 18, 14, 2), solids: rect(12.5, 12, 5, 3.5) },
  Playlist: { lines: 'M4 6.5h15M4 11.5h15M4 16.5h7', solids: 'M15.5 15v5l4.25-2.5z' },
  Statistics: { lines: 'M6 19v-6M12 19V5M18 19v-9', pen: 2.5 },
  Subtitles: { lines: `${rect(3, 5, 18, 14, 2)}M7 12h2M12 12h5M7 15.5h6M16 15.5h1` },
  Speaker: {
    lines: 'M4 9.5v5h3.5L12 18.5v-13l-4.5 4zM15.5 9a4 4 0 0 1 0 6M18 6.25a8 8 0 0 1 0 11.5',
  },
  Speed: { lines: 'M5.3 18.5a9 9 0 1 1 13.4 0zM12 13.5l3.75-4.75' },
  Chapters: { lines: 'M6.5 4h11v16.5L12 16.5l-5.5 4z' },
  FullscreenOn: { lines: 'M4 9V4h5M15 4h5v5M20 15v5h-5M9 20H4v-5' },
  FullscreenOff: { lines: 'M9 4v5H4M20 9h-5V4M15 20v-5h5M4 15h5v5' },
  ZoomCompress: { lines: 'M20.5 3.5L14 10M14 4.75V10h5.25M3.5 20.5L10 14M10 19.25V14H4.75' },
  ZoomExpand: { lines: 'M13.5 10.5L20 4M14.75 4H20v5.25M10.5 13.5L4 20M9.25 20H4v-5.25' },
  AudioOnly: {
    lines: 'M10 21v2.5a14 14 0 0 0 28 0V21M24 37.5V44M16 44h16',
    solids: rect(19, 6, 10, 21, 5),
    pen: 4,
    grid: [48, 48],
    size: [12, 12],
  },
  ListenLive: {
    lines: `${rect(2, 14, 45, 25, 4)}M9 14L37 2M9 20.5h11M9 26.5h11M9 32.5h11${circle(34.5, 26.5, 7)}`,
    pen: 2,
    grid: [49, 41],
  },
  WatchLive: {
    lines: `M27 29H5a3 3 0 0 1-3-3V5a3 3 0 0 1 3-3h36a3 3 0 0 1 3 3v8${circle(39, 21, 4)}M30 34.5a9 6.5 0 0 1 18 0`,
    solids: 'M19 11v9.5l8-4.75z',
    pen: 2,
    grid: [50, 36],
  },
  WatchFromBeginning: {
    lines: 'M3.25 6.25a7.75 7.75 0 1 1-1.25 4.75M2.75 2v4.25H7',
    solids: 'M8 8.5v5l4-2.5z',
    pen: 1.5,
    grid: [19, 20],
  },
} satisfies Record<string, Drawing>;

const SCREEN =
  'M3.5 8.5V6.25a1.75 1.75 0 0 1 1.75-1.75h13.5a1.75 1.75 0 0 1 1.75 1.75v11.5a1.75 1.75 0 0 1-1.75 1.75H14.5';
const WAVES = `M3.5 12a7.5 7.5 0 0 1 7.5 7.5M3.5 15.75a3.75 3.75 0 0 1 3.75 3.75${dot(3.6, 19.4)}`;

export const devices = {
  ChromeCast: { lines: SCREEN + WAVES },
  ChromeCastConnected: {
    lines: SCREEN + WAVES,
    solids: 'M8.5 8.75h7.75v6.5h-1.75a11.5 11.5 0 0 0-6-6z',
  },
  Airplay: {
    lines:
      'M6.5 17H5.25a1.75 1.75 0 0 1-1.75-1.75v-9A1.75 1.75 0 0 1 5.25 4.5h13.5a1.75 1.75 0 0 1 1.75 1.75v9A1.75 1.75 0 0 1 18.75 17H17.5',
    solids: 'M12 15l4 5H8z',
  },
  Devices: {
    lines: `M20.5 7V5.75A1.75 1.75 0 0 0 18.75 4h-14A1.75 1.75 0 0 0 3 5.75v8.5A1.75 1.75 0 0 0 4.75 16h7M7.5 20h4.25${rect(15, 10.25, 6.25, 10.25, 1.5)}`,
  },
  Disconnected: {
    lines: `M2.75 9.6a13.6 13.6 0 0 1 2.5-1.85M10.25 5.85a13.6 13.6 0 0 1 11 3.75M6 13.1a9 9 0 0 1 3-1.95M14.75 11.1a9 9 0 0 1 3.25 2M9.25 16.5a4.2 4.2 0 0 1 3.4-1.1${dot(12, 19.75)}M4 3.5l16.5 16.5`,
  },
  TV: { lines: `${rect(3, 8, 18, 12, 2)}M8 3.5L12 8l4-4.5` },
  TvLogin: {
    lines: `M194 54V24a10 10 0 0 0-10-10H26a10 10 0 0 0-10 10v96a10 10 0 0 0 10 10h138M70 154h70M105 130v24${[0, 1, 2, 3].map(n => rect(46 + 31 * n, 56, 22, 32, 4)).join('')}${rect(176, 66, 56, 104, 10)}M197 156h14`,
    pen: 4,
    grid: [250, 185],
  },
} satisfies Record<string, Drawing>;
