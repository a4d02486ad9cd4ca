/*
 * Builds the score tables of a three-round event from two fixed name lists. Each round becomes
 * twelve rows, split into two tabs of six, with cells keyed col1 to col5 to match the headings.
 * Scores are keyed by rider and round number, so a later round adds up the same draws that the
 * earlier tables used.
 */
import { createRandom } from '../../random';
import type { Translate } from '../translate';

const RIDERS =
  'Cass Orland, Wade Tulley, Joss Marrow, Teo Barranca, Eli Stroud, Rafe Kittle, Dell Amaro, Boone Yarrow, Luis Pardal, Colt Renner, Ansel Pike, Jubal Featherstone'.split(
    ', ',
  );
const BULLS =
  'Paperwork, Tax Return, Slow Tuesday, Red Ledger, Uncle Doom, Last Orders, Biscuit, Dust Devil, Small Print, Thunder Mug, Second Opinion, Gravel'.split(
    ', ',
  );

const HEADINGS = ['Rider', 'Bull', 'Bull score', 'Ride score', 'Ag score'];

/** The rides after the first `ridden` have no scores yet. */
function drawRound(translate: Translate, round: number, ridden = RIDERS.length) {
  return RIDERS.map((rider, index) => {
    // Five shares no factor with twelve, so no bull is drawn twice in a round. Rider 0 gets bulls
    // 7, 2 and 9 over the three rounds.
    const bullName = BULLS[(index * 5 + round * 7) % BULLS.length] ?? '';
    const draw = { col1: translate(rider), col2: translate(bullName) };
    if (index >= ridden) return draw;
    const scores = [1, 2, 3].map(number => {
      const random = createRandom(`${rider} ${number}`);
      const bull = Math.round(random.between(82, 93)) / 2;
      const isThrown = random.between(0, 1) < 0.25;
      // A thrown rider scores 0. Otherwise two halves of 41 to 46.5 add up to 82 to 93.
      return { bull, ride: isThrown ? 0 : bull + Math.round(random.between(82, 93)) / 2 };
    });
    const { bull = 0, ride = 0 } = scores[round - 1] ?? {};
    const total = scores.slice(0, round).reduce((sum, score) => sum + score.ride, 0);
    return { ...draw, col3: bull.toFixed(1), col4: ride.toFixed(1), col5: total.toFixed(1) };
  });
}

/** A bull-riding event in its last round. */
export function createDaySheet(translate: Translate) {
  const toRound = (title: string, rows: ReturnType<typeof drawRound>) => ({
    title: translate(title),
    tabs: [
      { title: translate('Section 1'), rows: rows.slice(0, 6) },
      { title: translate('Section 2'), rows: rows.slice(6) },
    ],
  });
  // Read as zero-based indexes, the initial values open the second tab of the short go, where
  // scores stop after three rows.
  return {
    eventSchedule: {
      columnsTranslations: Object.fromEntries(
        HEADINGS.map((heading, index) => [`col${index + 1}`, [{ value: translate(heading) }]]),
      ),
      sections: [
        toRound('Round 1', drawRound(translate, 1)),
        toRound('Round 2', drawRound(translate, 2)),
        toRound('Short go', drawRound(translate, 3, 9)),
      ],
    },
    initialRoundAndSection: { round: 2, section: 1 },
  };
}
