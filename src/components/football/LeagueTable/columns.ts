/** The values after the team's name, with their headings. */
export const columns = { played: 'P', won: 'W', drawn: 'D', lost: 'L', points: 'PTS' };
