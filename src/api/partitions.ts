import { http } from '@/services/dependencyManager';
import * as s from '@/utils/schema';
import type { PagingInfo } from './contentModel';
import { pagingSchema } from './contentModel/schemas';
import { getApiUrl } from './endPoints';
import { parseBody } from './responseBody';

export interface Page<Item> {
  items: Item[];
  pagingResponse: PagingInfo;
}

export interface PartitionsRequest {
  /** False before the first sign-in. */
  useAuth?: boolean;
  lastSeen?: PagingInfo['lastSeen'];
}

export interface PartitionOptionsRequest {
  partitionName: string;
  lastSeen: PagingInfo['lastSeen'];
}

/** The values of each partition, by its mapping key. */
export interface UserPartitionsRequest {
  partitionDataToAdd: Record<string, string[]>;
  partitionDataToDelete: Record<string, string[]>;
}

const pageSchema = <Item>(item: s.Schema<Item>): s.Schema<Page<Item>> =>
  s.object({ items: s.array(item), pagingResponse: pagingSchema });

const optionsSchema = pageSchema(
  s.object({ value: s.string, displayName: s.string, selectionLogoUri: s.optionalString }),
);
export type PartitionOption = s.Infer<typeof optionsSchema>['items'][number];

const partitionsSchema = pageSchema(
  s.object({
    name: s.string,
    /** The key of the user's choices in the session and in requests. */
    mappingKey: s.string,
    displayName: s.stringOrEmpty,
    minOptions: s.numberOrZero,
    maxOptions: s.number,
    /** The options fetched so far. */
    options: optionsSchema,
  }),
);
/** A user segment with its selectable options, such as the favourite team. */
export type Partition = s.Infer<typeof partitionsSchema>['items'][number];

const updateSchema = s.object({ authorisationToken: s.string });

const getUrl = (...parts: string[]) => getApiUrl('v4', '/partition', ...parts);

export const PartitionsApi = {
  getPartitions({ useAuth = true, lastSeen }: PartitionsRequest = {}) {
    const queryParams = { rpp: '20', optionRpp: '20', ...(lastSeen && { lastSeen }) };
    return parseBody(
      partitionsSchema,
      http().get(getUrl(), { useAuth, queryParams }),
      'partitions',
    );
  },

  getNextPartitionOptions({ partitionName, lastSeen }: PartitionOptionsRequest) {
    const queryParams = { lastSeen, rpp: '20' };
    const url = getUrl(partitionName, 'options');
    return parseBody(optionsSchema, http().get(url, { queryParams }), 'partition options');
  },

  /** Returns a new access token whose claims hold the updated choices. */
  updateUserPartitions: (request: UserPartitionsRequest) =>
    parseBody(updateSchema, http().put(getUrl(), request), 'partition update'),
};
