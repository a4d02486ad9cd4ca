import type { PagingInfo } from './contentModel';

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
  options: { items: PartitionOption[]; pagingResponse: PagingInfo };
}
