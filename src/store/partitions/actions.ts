import { type ActionOf, createAction } from '../createAction';

export const PartitionsActionTypes = {
  FETCH_REQUEST: '[Partitions] FETCH_REQUEST',
} as const;

export const PartitionsActions = {
  fetchPartitionsRequest: () => createAction(PartitionsActionTypes.FETCH_REQUEST),
};
export type PartitionsAction = ActionOf<typeof PartitionsActions>;
