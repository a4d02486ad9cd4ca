import { lazyModule } from '@/utils/lazyModule';
import type { OpenSearchIndex } from './types';

const algolia = lazyModule(() => import('algoliasearch/lite'));

export const openSearchIndex: OpenSearchIndex = ({ appId, key, url, index }) => {
  // Most visits never search, so the client loads with the first question.
  const load = async () => {
    const { liteClient } = await algolia.load();
    return liteClient(appId, key, url ? { hosts: [hostOf(new URL(url))] } : undefined);
  };
  let client: Awaited<ReturnType<typeof load>> | undefined;

  return {
    async search(query) {
      client ??= await load();
      // Else a question is answered once, and never anew while the app runs.
      await client.clearCache();
      const { results } = await client.searchForHits({
        requests: [{ indexName: index, ...query }],
      });
      return results[0];
    },
  };
};

const hostOf = ({ protocol, hostname, port }: URL) => ({
  protocol: protocol === 'https:' ? ('https' as const) : ('http' as const),
  url: hostname,
  port: port ? Number(port) : undefined,
  accept: 'readWrite' as const,
});
