import { getContentKey, getVodKey } from '@/api/contentModel';
import { type DownloadAction, DownloadActionTypes } from './actions';
import type { DownloadItem, DownloadSliceState } from './types';

const normalizeData = (items: DownloadItem[]) => ({
  ids: items.map(getContentKey),
  entities: Object.fromEntries(items.map(item => [getContentKey(item), item])),
});

export const DownloadTransformers = { normalizeData };

const initialState: DownloadSliceState = { data: {}, ids: [], isFetching: false };

export function downloadReducer(state = initialState, action: DownloadAction): DownloadSliceState {
  switch (action.type) {
    case DownloadActionTypes.FETCH_REQUEST:
      return { ...state, isFetching: true };
    case DownloadActionTypes.FETCH_SUCCESS: {
      const { ids, entities } = DownloadTransformers.normalizeData(action.payload);
      return { data: entities, ids, isFetching: false };
    }
    case DownloadActionTypes.ADD_ITEM: {
      const key = getVodKey(action.payload.id);
      const ids = [key, ...state.ids.filter(id => id !== key)];
      return { ...state, data: { ...state.data, [key]: action.payload }, ids };
    }
    case DownloadActionTypes.UPDATE_ITEM: {
      const key = getVodKey(action.payload.id);
      const item = state.data[key];
      if (!item) return state;
      return { ...state, data: { ...state.data, [key]: { ...item, ...action.payload } } };
    }
    case DownloadActionTypes.DELETE_ITEM: {
      const key = getVodKey(action.payload);
      const { [key]: _, ...data } = state.data;
      return { ...state, data, ids: state.ids.filter(id => id !== key) };
    }
    default:
      return state;
  }
}
