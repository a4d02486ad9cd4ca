/*
 * Defines the one action that starts a promo fetch, and derives the action union from its creator.
 */
import { type ActionOf, createAction } from '../createAction';

export const PromoActionTypes = {
  FETCH_PROMO_REQUEST: '[Promo] FETCH_PROMO_REQUEST',
} as const;

export const PromoActions = {
  fetchPromoRequest: () => createAction(PromoActionTypes.FETCH_PROMO_REQUEST),
};
export type PromoAction = ActionOf<typeof PromoActions>;
