import type { Domain } from '../domain';

interface Report {
  type: string;
  payload: unknown;
}

/** Stores the crash reporter's envelopes, so that tests can inspect them. */
export const crashReports: Domain = () => {
  const reports: Report[] = [];
  return {
    root(app) {
      app.post<{ Body: string }>('/crash-reports/api/:project/envelope/', async ({ body }) => {
        reports.push(...parseEnvelope(body));
        return {};
      });
      app.get('/__dev/crash-reports', async () => reports);
    },
  };
};

/** An envelope is one header line, then a header line and a payload line for each item. */
function parseEnvelope(body: string): Report[] {
  const [, ...lines] = body.split('\n').filter(Boolean);
  const objects = lines.map(line => JSON.parse(line));
  return objects.flatMap((header, index) =>
    index % 2 === 0 ? { type: header.type, payload: objects[index + 1] } : [],
  );
}
