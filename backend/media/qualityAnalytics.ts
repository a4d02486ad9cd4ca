import type { Domain } from '../domain';

/** Collects the batches of the video-quality SDK, so that none leaves the machine. */
export const qualityAnalytics: Domain = () => {
  const batches: unknown[] = [];
  return {
    root(app) {
      app.post('/video-analytics/localhost', async ({ body }) => {
        batches.push(body);
        return {};
      });
      app.get('/__dev/video-analytics', async () => batches);
    },
  };
};
