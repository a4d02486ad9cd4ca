/*
 * Writes a short Markdown report of a match once it has finished. The score, the side's statistics
 * and the incidents still standing at the end are turned into a summary, a list of key moments and
 * two quotes. The text depends only on the match state, so the same state reads the same each
 * time.
 */
import { opposite } from '../simulator/sides';
import { getFullName } from './clubs';
import type { Incident } from './incidents';
import type { MatchState } from './season';
import { getIncidentPlayer, getStatistics } from './teamStats';

/**
 * The goal's minute picks the phrase, which keeps it stable between readings: minute 12 leaves 2
 * when divided by five, so that scorer is first to the rebound.
 */
const FINISHES = [
  'meets a low cross at the near post',
  'cuts inside and finds the far corner',
  'is first to the rebound',
  'rises highest at a corner',
  'runs clear and rounds the goalkeeper',
];

/**
 * Gives undefined for a plain yellow card or a substitution, and getReports then leaves out the
 * moment. The order of the checks matters: once only goals remain, own goals and penalties are
 * taken out before the general phrase.
 */
function describe(match: MatchState, incident: Incident) {
  const player = getFullName(getIncidentPlayer(match, incident).name);
  const club = match[incident.side].name;
  if (incident.kind === 'missedPenalty') return `${player} sends a penalty over the bar.`;
  if (incident.kind === 'card' && incident.cardType !== 'YELLOW')
    return `${player} is sent off, and ${club} are down to ten.`;
  if (incident.kind !== 'goal') return undefined;
  if (incident.goalType === 'OWN') return `${player} turns a cross into her own net.`;
  if (incident.goalType === 'PENALTY') return `${player} scores from the spot for ${club}.`;
  return `${player} ${FINISHES[incident.minute % FINISHES.length]} for ${club}.`;
}

/** The report of a finished match, in Markdown. */
export function getReports(match: MatchState) {
  if (match.status !== 'FULL_TIME') return [];
  const { home, away, score } = match;
  // In a draw the home club takes the winner's place, and isDraw changes the wording. The winner's
  // goals come first, so an away win by 0–2 reads 2–0.
  const side = score.home >= score.away ? 'home' : 'away';
  const [winner, loser] = [match[side], match[opposite(side)]];
  const result = `${score[side]}–${score[opposite(side)]}`;
  const isDraw = score.home === score.away;
  const { POSSESSION_PERCENTAGE, SHOTS, SHOTS_ON_TARGET } = getStatistics(match, side);
  const moments = match.incidents.flatMap(incident => {
    const text = describe(match, incident);
    return text ? `- **${incident.minute}’** ${text}` : [];
  });
  // Blank lines separate the blocks, but the moments are joined by single line breaks so that they
  // form one list. Their heading is left out when there are none.
  const body = [
    `**${winner.name}** ${isDraw ? `drew ${result} with **${loser.name}**` : `beat **${loser.name}** ${result}`} at ${home.ground}. They had ${POSSESSION_PERCENTAGE}% of the ball and ${SHOTS} shots, ${SHOTS_ON_TARGET} of them on target.`,
    ...(moments.length > 0 ? ['## Key moments', moments.join('\n')] : []),
    '## From the dugout',
    `“We stayed patient, and the players deserve all the credit,” said ${winner.manager}. ${loser.manager} was brief: “We go again in four days.”`,
  ];
  const title = isDraw
    ? `${home.name} and ${away.name} share the points`
    : `${winner.name} see off ${loser.name}`;
  return [{ title, body: body.join('\n\n') }];
}
