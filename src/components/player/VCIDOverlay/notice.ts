import type { ContentId } from '@/api/contentModel';
import * as s from '@/utils/schema';
import type { ValueOf } from '@/utils/valueOf';

export const VCIDPosition = {
  DYNAMIC: 'DYNAMIC',
  TOP_RIGHT: 'TOP_RIGHT',
  TOP_LEFT: 'TOP_LEFT',
  BOTTOM_RIGHT: 'BOTTOM_RIGHT',
  BOTTOM_LEFT: 'BOTTOM_LEFT',
  CENTRE: 'CENTRE',
} as const;
export type VCIDPosition = ValueOf<typeof VCIDPosition>;

export const VCIDVideoType = { LIVE: 'LIVE', VOD: 'VOD', ALL: 'ALL' } as const;
export const ExidFormat = { SHORT: 'SHORT', LONG: 'LONG' } as const;
export const VCIDExpiration = { BASE_EXPIRATION_TIME: 10_000 } as const;

// Strings rather than enumerations: an unknown position or format must still show the id.
const noticeSchema = s.object({
  video: s.optional(s.either(s.number, s.string)),
  vcidType: s.optional(s.string),
  exidFormat: s.optional(s.string),
  duration: s.optional(s.number),
  position: s.optional(s.string),
});

export interface PlayingItem {
  id?: ContentId;
  type?: string;
}

/** Returns the message's notice if it is valid and meant for the item. */
export function acceptNotice(message: unknown, { id, type }: PlayingItem) {
  const notice = s.tryParseJson(noticeSchema, message);
  if (!notice) return undefined;
  const { video = id, vcidType = VCIDVideoType.ALL } = notice;
  return video === id && (vcidType === VCIDVideoType.ALL || vcidType === type) ? notice : undefined;
}
