/*
 * Defines the messages between the screens, the sagas and the reducer of the partitions. There are
 * four request cycles: the first page of partitions, further partitions, further options of one
 * partition, and an update of the user's choices. Each request is answered by a success or failure
 * of its own, and the two clearing actions need no answer.
 */
import type {
  Page,
  Partition,
  PartitionOption,
  PartitionOptionsRequest,
  PartitionsRequest,
  UserPartitionsRequest,
} from '@/api/partitions';
import { type ActionOf, createAction } from '@/store/createAction';

/**
 * The constant assertion keeps each value a literal type, which lets the reducer infer the payload
 * from action.type.
 */
export const PartitionsActionTypes = {
  FETCH_REQUEST: '[Partitions] FETCH_REQUEST',
  FETCH_SUCCESS: '[Partitions] FETCH_SUCCESS',
  FETCH_FAILURE: '[Partitions] FETCH_FAILURE',
  FETCH_NEXT_PAGE_REQUEST: '[Partitions] FETCH_NEXT_PAGE_REQUEST',
  FETCH_NEXT_PAGE_SUCCESS: '[Partitions] FETCH_NEXT_PAGE_SUCCESS',
  FETCH_NEXT_PAGE_FAILURE: '[Partitions] FETCH_NEXT_PAGE_FAILURE',
  FETCH_OPTIONS_NEXT_PAGE_REQUEST: '[Partitions] FETCH_OPTIONS_NEXT_PAGE_REQUEST',
  FETCH_OPTIONS_NEXT_PAGE_SUCCESS: '[Partitions] FETCH_OPTIONS_NEXT_PAGE_SUCCESS',
  FETCH_OPTIONS_NEXT_PAGE_FAILURE: '[Partitions] FETCH_OPTIONS_NEXT_PAGE_FAILURE',
  UPDATE_USER_PARTITIONS_REQUEST: '[Partitions] UPDATE_USER_PARTITIONS_REQUEST',
  UPDATE_USER_PARTITIONS_SUCCESS: '[Partitions] UPDATE_USER_PARTITIONS_SUCCESS',
  UPDATE_USER_PARTITIONS_FAILURE: '[Partitions] UPDATE_USER_PARTITIONS_FAILURE',
  CLEAR_ERRORS: '[Partitions] CLEAR_ERRORS',
  CLEAR_STATE: '[Partitions] CLEAR_STATE',
} as const;

/**
 * The page has to name its partition, because the reducer finds the place for the new options by
 * that name.
 */
export interface OptionsPage extends Page<PartitionOption> {
  partitionName: string;
}

/**
 * The callback travels in the action beside the request; the saga takes it out before calling the
 * API and runs it once the update has succeeded.
 */
interface UserPartitionsUpdate extends UserPartitionsRequest {
  /** Must store the new access token. */
  callback: (authorisationToken: string) => unknown;
}

export const PartitionsActions = {
  // The request may be left out, as it is when the partitions are loaded again after a change of
  // language.
  fetchPartitionsRequest: (request?: PartitionsRequest) =>
    createAction(PartitionsActionTypes.FETCH_REQUEST, request),
  fetchPartitionsSuccess: (page: Page<Partition>) =>
    createAction(PartitionsActionTypes.FETCH_SUCCESS, page),
  fetchPartitionsFailure: (error: unknown) =>
    createAction(PartitionsActionTypes.FETCH_FAILURE, error),

  // Here the request is required, since it carries the cursor of the page to fetch.
  fetchPartitionsNextPageRequest: (request: PartitionsRequest) =>
    createAction(PartitionsActionTypes.FETCH_NEXT_PAGE_REQUEST, request),
  fetchPartitionsNextPageSuccess: (page: Page<Partition>) =>
    createAction(PartitionsActionTypes.FETCH_NEXT_PAGE_SUCCESS, page),
  fetchPartitionsNextPageFailure: (error: unknown) =>
    createAction(PartitionsActionTypes.FETCH_NEXT_PAGE_FAILURE, error),

  fetchPartitionOptionsNextPageRequest: (request: PartitionOptionsRequest) =>
    createAction(PartitionsActionTypes.FETCH_OPTIONS_NEXT_PAGE_REQUEST, request),
  fetchPartitionOptionsNextPageSuccess: (page: OptionsPage) =>
    createAction(PartitionsActionTypes.FETCH_OPTIONS_NEXT_PAGE_SUCCESS, page),
  fetchPartitionOptionsNextPageFailure: (error: unknown) =>
    createAction(PartitionsActionTypes.FETCH_OPTIONS_NEXT_PAGE_FAILURE, error),

  updateUserPartitionsRequest: (update: UserPartitionsUpdate) =>
    createAction(PartitionsActionTypes.UPDATE_USER_PARTITIONS_REQUEST, update),
  // Carries no payload: the new token goes to the callback and is not kept in this slice.
  updateUserPartitionsSuccess: () =>
    createAction(PartitionsActionTypes.UPDATE_USER_PARTITIONS_SUCCESS),
  updateUserPartitionsFailure: (error: unknown) =>
    createAction(PartitionsActionTypes.UPDATE_USER_PARTITIONS_FAILURE, error),

  // Removes the errors but keeps the loaded partitions, whereas clearPartitions goes back to the
  // initial state.
  clearPartitionsErrors: () => createAction(PartitionsActionTypes.CLEAR_ERRORS),
  clearPartitions: () => createAction(PartitionsActionTypes.CLEAR_STATE),
};
export type PartitionsAction = ActionOf<typeof PartitionsActions>;
