import { circle, type Drawing, rect } from './drawing';

const FIST = 'M4 12.75v1.5c0 2.2 1 4 2.75 5.1v1.4h10v-1.4c2-1.1 3.25-3.2 3.25-5.6v-1';
const PODIUM = 'M9.25 20V5.5h5.5V20M9.25 11.5H3.5V20h17v-5h-5.75';

export const sports = {
  Football: {
    lines: `${circle(12, 12, 8.75)}M12 8.75v-5.5M15.1 11l5.2-1.7M13.9 14.6l3.2 4.5M10.1 14.6l-3.2 4.5M8.9 11L3.7 9.3`,
    solids: 'M12 9.25l2.6 1.9-1 3.05h-3.2l-1-3.05z',
  },
  FootballCard: { solids: rect(7.25, 4.5, 9.5, 15) },
  FootballDoubleCard: {
    solids: `${rect(4.5, 7, 8.5, 13)}M9 4h10.5v12.5h-3.25V7.25a3.25 3.25 0 0 0-3.25-3.25z`,
  },
  Fighters: {
    lines: `${circle(6.75, 6.25, 2.5)}${circle(17.25, 6.25, 2.5)}M3.5 20v-5a3.25 3.25 0 0 1 3.25-3.25H11M20.5 20v-5a3.25 3.25 0 0 0-3.25-3.25H15M8 20v-4M16 20v-4`,
  },
  Fist: {
    lines: `${[4, 8, 12, 16].map(x => `M${x} 12.75V6.5a2 2 0 0 1 4 0v6.25`).join('')}${FIST}M4 12.75h8.25a2 2 0 0 1 0 4H9.5`,
  },
  FistFilled: {
    solids: `${[4, 8.25, 12.5, 16.75].map(x => rect(x, 5, 1.75, 5.25, 0.75)).join('')}M4 13h8.75a1.4 1.4 0 0 1 0 2.8H7.5M18.5 13v1c0 2.5-1.2 4.2-3 5.1v1H7.75v-1.3C5.75 18 4.4 16.5 4 14.5L4 13z`,
  },
  PlayerLineUp: {
    lines: `${rect(4, 3, 16, 18, 2)}M4 12h16M9 3v3h6V3M9 21v-3h6v3${circle(12, 12, 2)}`,
  },
  PlayerScores: {
    lines: `${rect(3, 5.5, 18, 13, 2)}M12 5.5v13M6.75 10.25l1.25-1v5.5${rect(15, 9.25, 2.75, 5.5, 1.375)}`,
  },
  PlayerStat: {
    lines: `${circle(8.5, 7.5, 3.5)}M2.75 19.75a5.9 5.9 0 0 1 11.5 0M17 14.5v5.25M20.75 10v9.75`,
  },
  StatMax: {
    lines:
      'M5 20.25v-4M10 20.25V14M15 20.25V16M20 20.25v-8M4.5 10.5L10 6l4.25 3L20 3.75M15.75 3.75H20V8',
  },
  Stats: { lines: 'M5 20v-6.5M12 20V4M19 20V9.5' },
  Standings: { lines: PODIUM },
  StandingsFilled: { solids: 'M3.5 12.5h2.6V20H3.5zM9.75 5.5h4.5V20h-4.5zM17.9 15.5h2.6V20h-2.6z' },
  LiveStatAnimation1: { solids: circle(12, 12, 1.25) },
  LiveStatAnimation2: { lines: 'M8.5 8.5a5 5 0 0 0 0 7M15.5 8.5a5 5 0 0 1 0 7' },
  LiveStatAnimation3: { lines: 'M5.25 5.25a9.5 9.5 0 0 0 0 13.5M18.75 5.25a9.5 9.5 0 0 1 0 13.5' },
} satisfies Record<string, Drawing>;

const LARGE = { pen: 2, grid: [48, 48] } as const;

export const emptyStates = {
  EmptyInbox: {
    ...LARGE,
    lines:
      'M6 27l5.4-14a4 4 0 0 1 3.7-2.5h17.8a4 4 0 0 1 3.7 2.5L42 27v9.5a4 4 0 0 1-4 4H10a4 4 0 0 1-4-4zM6 27h10.5l3 5.5h9l3-5.5H42',
  },
  NoFixtures: {
    ...LARGE,
    lines: `${rect(7, 10, 34, 31, 4)}M7 19h34M16 5.5v9M32 5.5v9M19.5 25.5l9 9M28.5 25.5l-9 9`,
  },
  NoNews: {
    ...LARGE,
    lines:
      'M33 41H10a4 4 0 0 1-4-4V11a4 4 0 0 1 4-4h19a4 4 0 0 1 4 4v26a4.5 4.5 0 0 0 9 0V17h-9M37.5 41H33M13 16h13M13 23.5h13M13 31h7',
  },
  NoScores: { ...LARGE, lines: `${rect(5, 11, 38, 26, 4)}M24 11v26M11.5 24h6M30.5 24h6` },
  NoStats: { ...LARGE, lines: 'M7 7v30a4 4 0 0 0 4 4h30M17 32v-3M25.5 32v-3M34 32v-3M15 19.5h21' },
  NoTables: { ...LARGE, lines: `${rect(6, 8, 36, 32, 4)}M6 18h36M17 18v22M24 25.5h11M24 32.5h6` },
} satisfies Record<string, Drawing>;
