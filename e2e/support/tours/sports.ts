/*
 * Describes four realms' tours as data. Each arrival signs in, and each round ends on the same
 * screen and content as its arrival, which is what makes it repeatable. Steps act on whatever the
 * previous visit left open, so a new visit that opens a screen also needs a `back` or a closing
 * tap later in the round. Visits that start a video wait for playback before anything else is done
 * in the player.
 */
import { Screens } from '@/config/screens';
import { waitUntilPlaying } from '../playback';
import { chooseTeam, signIn } from '../signIn';
import { back, control, menu, tab, tap, turn } from './steps';
import { type Tour, visit, webPage } from './visit';

/**
 * `turn` swaps the window's width and height, so 400 by 800 becomes 800 by 400. The two lists must
 * therefore be used in pairs, or the later visits run in the wrong orientation.
 */
const enterFullScreen = [control('Enter full screen'), turn];
const exitFullScreen = [control('Exit full screen'), turn];

/**
 * The way out mirrors the way in: `back` from the tooltip, then the stats are closed, then full
 * screen is left.
 */
export const football = {
  query: '?realm=vlk.tarn',
  arrival: [visit(Screens.HOME, /Kelder.*, Live$/, signIn)],
  round: [
    visit(Screens.LEAGUE_TABLE, 'Kelder Harbour', tab('Table')),
    visit(Screens.FOOTBALL_MATCHES, 'Wexcombe Town', tab('Matches')),
    visit(Screens.MATCH_TRACK_SELECTION, /^\d+ .*, Goal/, tap(/Kelder Harbour/), tab('Line-up')),
    visit(
      Screens.VIDEO,
      'Possession',
      tap('Watch now'),
      waitUntilPlaying,
      ...enterFullScreen,
      control('Stats'),
    ),
    visit(Screens.TOOLTIP, /\d+'/, tap(/^Goal, /)),
    visit(Screens.VIDEO, 'Line-up', back, tap('Close stats'), ...exitFullScreen),
    visit(Screens.MATCH_TRACK_SELECTION, 'Line-up', back),
    visit(Screens.HOME, /Kelder.*, Live$/, back, tab('Home')),
  ],
} satisfies Tour;

/**
 * The consecutive VIDEO visits differ only in content: a time such as 12:34, a player's name, then
 * a score such as "VAR 61, OST 58". Changing tabs there adds nothing to go back through, so one
 * `back` returns home.
 */
export const basketball = {
  query: '?realm=vlk.pravo',
  arrival: [
    visit(Screens.NEW_WELCOME, 'Basketball, from tip-off to buzzer'),
    visit(Screens.PARTITIONS, 'Copperhill', signIn),
    visit(Screens.HOME, 'Vardin Kites', chooseTeam),
  ],
  round: [
    visit(
      Screens.VIDEO,
      /^\d\d:\d\d$/,
      tap(/^Vardin Kites v Ostmark Towers.*Live$/),
      waitUntilPlaying,
    ),
    visit(Screens.VIDEO, 'Mirela Tov', tab('Box score')),
    visit(Screens.VIDEO, /^VAR \d+, OST \d+/, tab('Scores')),
    visit(Screens.HOME, 'Vardin Kites', back),
  ],
} satisfies Tour;

/**
 * The leader is found by rank, not by name, so these steps do not depend on who leads.
 */
export const golf = {
  query: '?realm=vlk.lintor',
  arrival: [visit(Screens.HOME, 'Harrach Links Classic', signIn)],
  round: [
    visit(Screens.GOLF_LEADERBOARD, 'Thorsen', tab('Leader board')),
    visit(Screens.VIDEO, /^Pos 1, /, tab('Home'), tap(/Classic: round 3.*Live$/), waitUntilPlaying),
    visit(Screens.VIDEO, /^Hole 7/, tap(/^Pos 1, /)),
    visit(Screens.HOME, 'Harrach Links Classic', tap(/^Pos 1, /), back),
  ],
} satisfies Tour;

/**
 * Many visits begin with `back` to leave the previous detail screen before a tab is pressed. The
 * web browser is closed with its own button instead, and the link that opens it needs its role,
 * because `tap` looks for a button by default.
 */
export const fight = {
  query: '?realm=vlk.kest&os=ios',
  arrival: [visit(Screens.EVENTS, 'View details', signIn, tab('Upcoming'))],
  round: [
    visit(Screens.LIVE_STAT_EVENTS, 'Kest 61', tab('Results')),
    visit(Screens.LIVE_STAT_EVENT, 'Live stats', tap(/Kest 62.*LIVE NOW/)),
    visit(Screens.LIVE_STAT_FIGHT_STAT, /^\d\d:\d\d$/, tap('Live stats')),
    visit(Screens.FIGHTER_STATS, /^reach$/i, back, tap(/VENN/)),
    visit(Screens.LIVE_STAT_EVENT, 'Live stats', back),
    visit(Screens.NEWS, 'Venn makes weight', back, tab('News')),
    visit(Screens.NEWS_ITEM, 'Tell our editors', tap(/Venn makes weight/)),
    visit(Screens.WEB_BROWSER, webPage('/pages/support'), tap('Tell our editors', 'link')),
    visit(Screens.NEWS_ITEM, 'Tell our editors', tap('Close')),
    visit(Screens.ATHLETES, 'The Accountant', back, tab('Athletes')),
    visit(Screens.ATHLETE_PROFILE, '155 lbs', tap(/DARIO VENN/)),
    visit(Screens.ATHLETE_VIDEOS, /\d+m \d+s/, tap('View all')),
    visit(Screens.ATHLETE_PROFILE, '155 lbs', back),
    visit(
      Screens.VIDEO,
      /title bout/i,
      back,
      tab(/tollen/i),
      tap(/^Kest 62.*Live$/),
      waitUntilPlaying,
    ),
    visit(Screens.DOWNLOADS, 'No Downloads', back, menu('Downloads')),
    visit(Screens.EVENTS, 'View details', back, tab('Upcoming')),
  ],
} satisfies Tour;
