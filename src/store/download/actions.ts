import { type ActionOf, createAction } from '@/store/createAction';
import type { DownloadItem, StartedDownload } from './types';

export const DownloadActionTypes = {
  FETCH_REQUEST: '[Download] FETCH_REQUEST',
  FETCH_SUCCESS: '[Download] FETCH_SUCCESS',
  ADD_ITEM: '[Download] ADD_ITEM',
  UPDATE_ITEM: '[Download] UPDATE_ITEM',
  DELETE_ITEM: '[Download] DELETE_ITEM',
} as const;

export const DownloadActions = {
  fetchRequest: () => createAction(DownloadActionTypes.FETCH_REQUEST),
  fetchSuccess: (items: DownloadItem[]) => createAction(DownloadActionTypes.FETCH_SUCCESS, items),
  addItem: (item: StartedDownload | DownloadItem) =>
    createAction(DownloadActionTypes.ADD_ITEM, item),
  updateItem: (change: Pick<DownloadItem, 'id'> & Partial<DownloadItem>) =>
    createAction(DownloadActionTypes.UPDATE_ITEM, change),
  deleteItem: (id: string) => createAction(DownloadActionTypes.DELETE_ITEM, id),
};
export type DownloadAction = ActionOf<typeof DownloadActions>;
