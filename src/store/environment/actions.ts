import { crashReporter } from '@/platform/crashReporter';
import type { Thunk } from '@/store/thunk';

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
