import { http } from '../services/dependencyManager';
import type { PagingInfo } from './contentModel';
import { addressIn } from './endPoints';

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

const address = (...parts: string[]) => addressIn('v4', '/partition', ...parts);

export const PartitionsApi = {
  async getPartitions({ useAuth = true, lastSeen }: PartitionsRequest = {}) {
    const cursor = lastSeen ? { lastSeen } : {};
    const queryParams = { rpp: '20', optionRpp: '20', ...cursor };
    const { parsedData } = await http().get<Page<Partition>>(address(), { useAuth, queryParams });
    return parsedData;
  },

  async getNextPartitionOptions({ partitionName, lastSeen }: PartitionOptionsRequest) {
    const { parsedData } = await http().get<Page<PartitionOption>>(
      address(partitionName, 'options'),
      { queryParams: { lastSeen, rpp: '20' } },
    );
    return parsedData;
  },

  /** Answers with a new access token, in which the user's choices are the changed ones. */
  async updateUserPartitions(request: UserPartitionsRequest) {
    const { parsedData } = await http().put<{ authorisationToken: string }>(address(), request);
    return parsedData;
  },
};
