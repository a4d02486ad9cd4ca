import type { Feed } from './feed';

/** The fixtures as an iCalendar file, without those whose date or opponent is not known yet. */
export function toCalendar(fixtures: ReturnType<Feed['getFixtures']>) {
  const toStamp = (date: string) => date.replace(/[-:]|\.\d+/g, '');
  const events = fixtures.flatMap(({ matchId, kickOffDate, homeTeam, awayTeam }) =>
    kickOffDate && homeTeam && awayTeam
      ? [
          'BEGIN:VEVENT',
          `UID:${matchId}@tarn.example`,
          `DTSTAMP:${toStamp(new Date().toISOString())}`,
          `DTSTART:${toStamp(kickOffDate)}`,
          'DURATION:PT2H',
          `SUMMARY:${homeTeam.name} v ${awayTeam.name}`,
          'END:VEVENT',
        ]
      : [],
  );
  return [
    'BEGIN:VCALENDAR',
    'VERSION:2.0',
    'PRODID:-//Tarn//Fixtures//EN',
    ...events,
    'END:VCALENDAR',
    '',
  ].join('\r\n');
}
