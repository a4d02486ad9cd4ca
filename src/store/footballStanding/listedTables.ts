/*
 * Turns feed tables into the stored form, where tables refer to their rows by id and the rows lie
 * in one shared map. The tables of a match first get a prefixed id and then take the same path as
 * full tables. A row is keyed by its id alone, so the newest data for it shows in both kinds of
 * table.
 */
import type { FootballFeedStanding, FootballFeedStandingEntry } from '@/api/football';
import { union, uniqueBy } from '@/store/lists';
import type {
  FootballStanding,
  FootballStandingEntry,
  FootballStandingState,
  MatchStandings,
} from './types';

type Tables = Omit<FootballStandingState, 'error' | 'isFetching'>;

/**
 * The closing dot keeps competitions apart when ids are searched by prefix: without it, 1 would
 * also match the tables of 12.
 */
export const getMatchStandingPrefix = (competitionId: number | string | undefined) =>
  `MATCH.${competitionId}.`;

/**
 * A missing start position defaults to the current one, which gives NO_CHANGE.
 */
function getChange({ position, positionAtStartOfDay = position }: FootballFeedStandingEntry) {
  if (position === positionAtStartOfDay) return 'NO_CHANGE';
  return position < positionAtStartOfDay ? 'ASCEND' : 'DESCEND';
}

/**
 * Builds the row whole instead of merging it with a stored one, so a live update has to carry all
 * its fields.
 */
function normalizeTeamStanding(row: FootballFeedStandingEntry): FootballStandingEntry {
  const { id, position, played, won, drawn, lost, points, entryHighlight } = row;
  return {
    id,
    team: row.team.name,
    position,
    played,
    won,
    drawn,
    lost,
    points,
    entryHighlight,
    change: getChange(row),
  };
}

/** Of each competition, the first table that has the user's club in it. */
function takeTables(tables: FootballFeedStanding[]) {
  const withClub = tables.flatMap(
    ({ competitionMatchDay: { competition, roundId }, teamStandings: rows = [] }) => {
      const id = competition.competitionRef?.id;
      // The competition id becomes the store key, so a table without one is skipped, as is one
      // without rows.
      if (id === undefined || !rows.some(row => row.entryHighlight === 'PARTITION_ENTRY'))
        return [];
      const standing: FootballStanding = {
        competitionName: competition.name ?? '',
        competitionLogo: competition.horizontalImage,
        roundId,
        teamStandingIds: rows.map(row => row.id),
      };
      return { id, standing, rows };
    },
  );
  // Runs after the filter, so that a table without the club cannot displace a later one that has
  // it.
  return uniqueBy(withClub, table => table.id);
}

function normalizeData(
  state: Tables,
  tables: FootballFeedStanding[] | undefined,
  { append = false, isSingleMatch = false } = {},
): Tables {
  if (!tables) return state;
  const taken = takeTables(tables);
  const ids = taken.map(table => table.id);
  const rows = taken.flatMap(table => table.rows).map(normalizeTeamStanding);
  // Rows are merged even when tables are replaced, because match tables may still refer to them.
  return {
    ids: append ? union(state.ids, ids) : ids,
    matchStandingIds: isSingleMatch ? ids : [],
    standings: {
      ...(append && state.standings),
      ...Object.fromEntries(taken.map(({ id, standing }) => [id, standing])),
    },
    teamStandings: {
      ...state.teamStandings,
      ...Object.fromEntries(rows.map(row => [row.id, row])),
    },
  };
}

/** A match's tables get ids of their own, so that they do not replace the full tables. */
function normalizeSingleMatchData(state: Tables, { competition, standings }: MatchStandings) {
  const prefix = getMatchStandingPrefix(competition.competitionRef?.id);
  const tables = standings.map(({ roundId, teamStandings }) => {
    // Round "Group A" of competition 8 becomes MATCH.8.GroupA. With an id for each round, several
    // groups of one match all pass the limit of one table per competition.
    const competitionRef = { id: prefix + roundId.replace(/\s/g, '') };
    return {
      competitionMatchDay: { roundId, competition: { ...competition, competitionRef } },
      teamStandings,
    };
  });
  return normalizeData(state, tables, { append: true, isSingleMatch: true });
}

export const FootballStandingTransformers = {
  normalizeData,
  normalizeSingleMatchData,
  normalizeTeamStanding,
};
