import { http } from '@/services/dependencyManager';
import type { PagingInfo } from './contentModel';
import { getApiUrl } from './endPoints';
import { getBody } from './responseBody';

export interface PartitionOption {
  value: string;
  displayName: string;
  selectionLogoUri?: string;
}

/** A question to the user with a choice of answers, such as the favourite team. */
export interface Partition {
  name: string;
  /** The key of the user's choices in the session and in requests. */
  mappingKey: string;
  displayName: string;
  minOptions: number;
  maxOptions: number;
  /** Those that have been fetched so far. */
  options: Page<PartitionOption>;
}

export interface Page<Item> {
  items: Item[];
  pagingResponse: PagingInfo;
}

export interface PartitionsRequest {
  /** False before anybody has signed in. */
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

const address = (...parts: string[]) => getApiUrl('v4', '/partition', ...parts);

export const PartitionsApi = {
  getPartitions({ useAuth = true, lastSeen }: PartitionsRequest = {}) {
    const queryParams = { rpp: '20', optionRpp: '20', ...(lastSeen && { lastSeen }) };
    return getBody(http().get<Page<Partition>>(address(), { useAuth, queryParams }));
  },

  getNextPartitionOptions({ partitionName, lastSeen }: PartitionOptionsRequest) {
    const queryParams = { lastSeen, rpp: '20' };
    const options = address(partitionName, 'options');
    return getBody(http().get<Page<PartitionOption>>(options, { queryParams }));
  },

  /** Answers with a new access token, in which the user's choices are the changed ones. */
  updateUserPartitions: (request: UserPartitionsRequest) =>
    getBody(http().put<{ authorisationToken: string }>(address(), request)),
};
