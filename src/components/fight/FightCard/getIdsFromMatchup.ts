import type { ContentId, SubEvent } from '@/api/contentModel';

const withoutPrefix = (id: ContentId) => (typeof id === 'string' ? id.replace(/^fm/, '') : id);

/** The feed ids of a bout's two fighters, or none when it does not have exactly two. */
export function getIdsFromMatchup({ details }: SubEvent): [ContentId, ContentId] | [] {
  const ids = details?.participants?.map(({ fighterId }) => fighterId) ?? [];
  const [first, second] = ids;
  if (ids.length !== 2 || first === undefined || second === undefined) return [];
  return [withoutPrefix(first), withoutPrefix(second)];
}
