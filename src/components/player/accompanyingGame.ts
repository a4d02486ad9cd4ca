import type { ContentItem } from '@/api/contentModel';
import { ExternalProvider } from '@/api/externalProvider';
import { SupportedFeatures } from '@/services/features';

type Item = Pick<ContentItem, 'externalDataProvider'>;

/** The item's id at a data feed, if that feed covers it. */
const getExternalId = (provider: ExternalProvider, { externalDataProvider }: Item = {}) =>
  externalDataProvider?.provider === provider ? externalDataProvider.id : undefined;

/** The game whose centre accompanies the item, in a realm that has one. */
export const getBasketballGameId = (item?: Item) =>
  SupportedFeatures.config.showBasketballTabsAsVideoDetails
    ? getExternalId(ExternalProvider.NBA, item)
    : undefined;

/** The tournament whose leaderboard accompanies the item, in a realm that has one. */
export function getGolfTournamentId(item?: Item) {
  const id = getExternalId(ExternalProvider.SMT, item);
  return SupportedFeatures.config.showGolfTabsAsVideoDetails && id ? String(id) : undefined;
}
