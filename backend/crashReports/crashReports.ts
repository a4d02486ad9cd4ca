import type { Domain } from '../domain';

interface Report {
  type: string;
  payload: unknown;
}

/** Takes what the crash-report clients send and keeps it where tests can read it. */
export const crashReports: Domain = () => {
  const reports: Report[] = [];
  return {
    root(app) {
      app.post<{ Body: string }>('/crash-reports/api/:project/envelope/', async ({ body }) => {
        reports.push(...readEnvelope(body));
        return {};
      });
      app.get('/__dev/crash-reports', async () => reports);
    },
  };
};

/** A line for the envelope, then a line for each item's header and one for its contents. */
function readEnvelope(body: string): Report[] {
  const [, ...lines] = body.split('\n').filter(Boolean);
  const records = lines.map(line => JSON.parse(line));
  return records.flatMap((header, index) =>
    index % 2 === 0 ? { type: header.type, payload: records[index + 1] } : [],
  );
}
