import { type ActionOf, createAction } from '../createAction';

export const MenuActionTypes = {
  FETCH_REQUEST: '[Menu] FETCH_REQUEST',
} as const;

export const MenuActions = {
  fetchRequest: (request: { deviceType: string; legacy: boolean }) =>
    createAction(MenuActionTypes.FETCH_REQUEST, request),
};
export type MenuAction = ActionOf<typeof MenuActions>;
