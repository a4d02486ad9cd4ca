/*
 * Checks where events land on the timeline and which icon and colour they get. Both tables build
 * minimal annotations and run them through the real functions.
 */
import type { LiveAnnotation } from '@/api/liveAnnotation';
import { getAnnotationMark } from './annotationMark';
import { getHalves, getPosition } from './halves';

type Metadata = LiveAnnotation['metadata'];
const annotation = (metadata: Metadata) => ({ id: '1', utcTimestamp: '', metadata });

// A goal at 47 stretches the first half when no end is given, so it sits at 100 percent. An end of
// 1e15 is cut to 90, which puts minute 45 at 50. An end of 88 is raised to 90, so minute 67 is 22
// of 45 minutes in, or 49 percent.
test.each([
  [0, 47, 47, 100],
  [0, '', 47, 100],
  [1, 90, 95, 100],
  [0, 'soon', 45, 100],
  [0, 1e15, 45, 50],
  [1, 88, 67, 49],
  [1, '95', '70', 50],
] as const)('in half %i, ending at %p, minute %p is at %i percent', (index, end, matchTime, at) => {
  const goal = annotation({ type: 'FOOTBALL_GOAL', matchTime });
  const halves = getHalves({
    firstHalfAnnotations: [goal],
    secondHalfAnnotations: [goal],
    firstHalfEndTime: end,
    secondHalfEndTime: end,
  });
  expect(getPosition(halves[index], goal)).toBe(at);
});

// A card without a type and a period event both expect no mark at all.
test.each<[Metadata, string?, string?]>([
  [{ type: 'FOOTBALL_GOAL', goalType: 'PENALTY' }, 'Football', '#FFFFFF'],
  [{ type: 'FOOTBALL_GOAL', goalType: 'OWN_GOAL' }, 'Football', '#FF0D0E'],
  [{ type: 'FOOTBALL_MISSED_PENALTY' }, 'Football', '#FF0D0E'],
  [{ type: 'FOOTBALL_CARD', cardType: 'SECOND_YELLOW' }, 'FootballDoubleCard', '#C60C0C'],
  [{ type: 'FOOTBALL_CARD' }, undefined, undefined],
  [{ type: 'FOOTBALL_PERIOD_EVENT' }, undefined, undefined],
])('the mark of %j', (metadata, icon, fill) => {
  const mark = getAnnotationMark(annotation(metadata));
  expect([mark?.icon, mark?.fill]).toEqual([icon, fill]);
});
