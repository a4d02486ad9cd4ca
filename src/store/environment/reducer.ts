import { environmentConfig } from '@/config/environment';
import { type EnvironmentAction, UPDATE, UPDATED, UPDATING } from './actions';
import type { EnvironmentState } from './types';

const initialState: EnvironmentState = { env: environmentConfig.ENVIRONMENT, isUpdating: false };

export function environmentReducer(
  state = initialState,
  action: EnvironmentAction,
): EnvironmentState {
  switch (action.type) {
    case UPDATE:
      return { ...state, env: action.env };
    case UPDATING:
      return { isUpdating: true, env: action.env };
    case UPDATED:
      return { isUpdating: false, env: action.env };
    default:
      return state;
  }
}
