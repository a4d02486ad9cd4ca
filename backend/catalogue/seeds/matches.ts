import type { ContentItem } from '@/api/contentModel';
import { ExternalProvider } from '@/api/externalProvider';
import type { ImageKind } from '../../images/kinds';
import { createRandom } from '../../random';
import type { CatalogueBuilder } from '../builder/builder';
import { fill } from '../translate';

export interface Club {
  name: string;
  ground: string;
  players: readonly [string, string, string, string];
}

/** Sentences with {winner}, {loser}, {player}, {other}, {ground} and {minute} in them. */
type Stories = readonly [string, ...string[]];

interface League {
  clubs: readonly Club[];
  scene: ImageKind;
  /** An image with both clubs' badges. */
  card: ImageKind;
  /** How long a match is, in minutes. */
  length: number;
  /** How many rounds were played before this one. */
  played: number;
  /** Hours. */
  roundEvery: number;
  score: (random: ReturnType<typeof createRandom>) => [number, number];
  /** Links a match's videos to its statistics; `index` is its place in the round. */
  getStatsId?: (round: number, index: number) => number;
  /** Links them to a game of the basketball feed, whose id is also their tag. */
  getGameId?: (round: number, index: number) => string;
  close: Stories;
  clear: Stories;
  level: Stories;
  preview: Stories;
}

/** Round-robin pairings by the circle method. */
export function getPairings<Side>(sides: readonly Side[], round: number): [Side, Side][] {
  const [first, ...others] = sides;
  if (!first) return [];
  const turn = round % others.length;
  const seats = [first, ...others.slice(turn), ...others.slice(0, turn)];
  return seats.slice(0, seats.length / 2).flatMap((one, index) => {
    const other = seats[seats.length - 1 - index];
    if (!other) return [];
    return [(round + index) % 2 === 0 ? [one, other] : [other, one]];
  });
}

/** A played match's generator, whose first use is the score. */
export const createMatchRandom = (home: Club, away: Club, round: number) =>
  createRandom(`${home.name} ${away.name} ${round}`);

/** A match's tags, and its links to the statistics feeds. */
function getLinks(league: League, clubs: Club[], round: number, index: number) {
  const gameId = league.getGameId?.(round, index);
  return {
    tags: [...clubs.map(({ name }) => name), ...(gameId ? [gameId] : [])],
    ...(league.getStatsId && { stats: { id: league.getStatsId(round, index) } }),
    ...(gameId && { externalDataProvider: { provider: ExternalProvider.NBA, id: gameId } }),
  };
}

/** A league's season so far: highlights and full matches of each round, the newest first. */
export function playSeason({ vod, translate, image }: CatalogueBuilder, league: League) {
  const rounds: { number: number; highlights: ContentItem[]; full: ContentItem[] }[] = [];

  for (let number = league.played; number > Math.max(0, league.played - 5); number--) {
    const highlights: ContentItem[] = [];
    const full: ContentItem[] = [];
    for (const [index, [home, away]] of getPairings(league.clubs, number).entries()) {
      const random = createMatchRandom(home, away, number);
      const [goals, against] = league.score(random);
      const [winner, loser] = goals >= against ? [home, away] : [away, home];
      const margin = Math.abs(goals - against) / Math.max(1, goals + against);
      const stories = margin === 0 ? league.level : margin < 0.34 ? league.close : league.clear;
      const description = fill(translate(random.pick(stories)), {
        winner: winner.name,
        loser: loser.name,
        ground: home.ground,
        player: random.pick(winner.players),
        other: random.pick(loser.players),
        minute: Math.floor(random.between(league.length * 0.6, league.length * 0.95)),
      });
      const title = `${home.name} ${goals}–${against} ${away.name}`;
      const versus = `${home.name} v ${away.name}`;
      const details = {
        thumbnailUrl: image(league.card, versus),
        posterUrl: image(league.card, versus),
        ...getLinks(league, [home, away], number, index),
      };
      highlights.push(vod(title, description, league.scene, random.between(4, 11), details));
      if (number > league.played - 2) {
        full.push(vod(versus, description, league.scene, league.length + 12, details));
      }
    }
    rounds.push({ number, highlights, full });
  }
  return rounds;
}

/** The next three rounds, the first of them in progress. `kickOffs` is in hours from now. */
export function planMatches(
  { event, translate, image }: CatalogueBuilder,
  league: League,
  kickOffs: readonly number[],
  details: (index: number) => Partial<ContentItem> = () => ({}),
) {
  const matches = [0, 1, 2].flatMap(ahead =>
    getPairings(league.clubs, league.played + 1 + ahead).map(([home, away], index) => {
      const startsIn = (kickOffs[index] ?? 0) + ahead * league.roundEvery;
      const links = getLinks(league, [home, away], league.played + 1 + ahead, index);
      return { home, away, startsIn, links };
    }),
  );
  return matches.map(({ home, away, startsIn, links }, index) => {
    const random = createRandom(`${home.name} ${away.name} preview`);
    const preview = fill(translate(random.pick(league.preview)), {
      winner: home.name,
      loser: away.name,
      ground: home.ground,
      player: random.pick(home.players),
      other: random.pick(away.players),
    });
    const versus = `${home.name} v ${away.name}`;
    return event(versus, preview, league.scene, startsIn, {
      hours: Math.ceil(league.length / 60),
      thumbnailUrl: image(league.card, versus),
      ...links,
      ...details(index),
    });
  });
}

/** A section for each club, and the cards that open them. */
export function addClubs(builder: CatalogueBuilder, { clubs, scene }: League) {
  const { row, hero, section, sectionLink, image, catalogue } = builder;
  return clubs.map(({ name, ground }) => {
    const crest = image('crest', name);
    const videos = (catalogue.tagged.get(name) ?? []).filter(({ type }) => type === 'VOD');
    section(name, {
      heroes: [
        hero({
          title: name,
          description: ground.replace(/^the/, 'The'),
          scene,
          channelLogo: crest,
        }),
      ],
      rows: [
        row('Coming up', 'UPCOMING', ({ upcoming }) =>
          upcoming.filter(({ title }) => title?.includes(name)),
        ),
        row('Highlights', 'VOD_VIDEO', videos),
      ],
    });
    return { ...sectionLink(name, name, scene), thumbnailUrl: image('club', name) };
  });
}
