import type { Domain } from '../domain';

/** The remote log: keeps the app's records where tests can read them. */
export const logs: Domain = () => {
  const records: unknown[] = [];
  return {
    root(app) {
      app.post('/log/prod', async ({ body }) => {
        records.push(body);
        return {};
      });
      app.get('/__dev/logs', async () => records);
    },
  };
};
