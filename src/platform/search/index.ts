import { lazyModule } from '@/utils/lazyModule';
import type { OpenSearchIndex } from './types';

const algolia = lazyModule(() => import('algoliasearch/lite'));

/** The client's own timeouts of a second or two assume that it has other hosts to retry on. */
const SINGLE_HOST_TIMEOUTS = { connect: 15_000, read: 15_000, write: 15_000 };

export const openSearchIndex: OpenSearchIndex = ({ appId, key, url, index }) => {
  // Most sessions never search, so the client loads on the first query.
  const load = async () => {
    const { liteClient } = await algolia.load();
    return liteClient(
      appId,
      key,
      url ? { hosts: [toHost(new URL(url))], timeouts: SINGLE_HOST_TIMEOUTS } : undefined,
    );
  };
  let client: Awaited<ReturnType<typeof load>> | undefined;

  return {
    async search(query) {
      client ??= await load();
      // The client would otherwise cache each query's results until the app restarts.
      await client.clearCache();
      const { results } = await client.searchForHits({
        requests: [{ indexName: index, ...query }],
      });
      return results[0];
    },
  };
};

const toHost = ({ protocol, hostname, port }: URL) => ({
  protocol: protocol === 'https:' ? ('https' as const) : ('http' as const),
  url: hostname,
  port: port ? Number(port) : undefined,
  accept: 'readWrite' as const,
});
