import type { Domain } from '../domain';

/** Stores the app's remote log entries, so that tests can inspect them. */
export const logs: Domain = () => {
  const entries: unknown[] = [];
  return {
    root(app) {
      app.post('/log/prod', async ({ body }) => {
        entries.push(body);
        return {};
      });
      app.get('/__dev/logs', async () => entries);
    },
  };
};
