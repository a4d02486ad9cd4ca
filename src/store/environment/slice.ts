import { environmentConfig } from '@/config/environment';
import { crashReporter } from '@/platform/crashReporter';
import type { Thunk } from '@/store/thunk';

export interface EnvironmentState {
  /** The API environment in use. */
  env: string;
  /** True while the services are built for another environment. */
  isUpdating: boolean;
}

export const UPDATE = 'environment/UPDATE';
export const UPDATING = 'environment/UPDATING';
export const UPDATED = 'environment/UPDATED';

export interface EnvironmentAction {
  type: typeof UPDATE | typeof UPDATING | typeof UPDATED;
  env: string;
}

export const envUpdating = (env: string): EnvironmentAction => ({ type: UPDATING, env });

export const envUpdate =
  (env: string): Thunk =>
  dispatch => {
    dispatch<EnvironmentAction>({ type: UPDATE, env });
    crashReporter.setTag('environment', env);
  };

export const envUpdated = (env: string): EnvironmentAction => ({ type: UPDATED, env });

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
