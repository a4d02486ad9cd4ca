/*
 * Holds the promo state together with the actions that the promo sagas listen to and dispatch. A
 * fetch request or a user response leaves the state as it is and takes effect through the sagas,
 * which answer with the actions that the reducer does handle.
 */
import type { PromoNotification } from '@/api/promo';
import { type ActionOf, createAction } from '@/store/createAction';

export interface PromoState extends PromoNotification {
  /** The last fetch failed. */
  error: boolean;
}

export const PromoActionTypes = {
  FETCH_PROMO_REQUEST: '[Promo] FETCH_PROMO_REQUEST',
  FETCH_PROMO_FULFILLED: '[Promo] FETCH_PROMO_FULFILLED',
  FETCH_PROMO_REJECTED: '[Promo] FETCH_PROMO_REJECTED',
  SEND_USER_RESPONSE: '[Promo] SEND_USER_RESPONSE',
  EMPTY: '[Promo] EMPTY',
} as const;

export const PromoActions = {
  fetchPromoRequest: () => createAction(PromoActionTypes.FETCH_PROMO_REQUEST),
  fetchPromoFulfilled: (promo: PromoNotification) =>
    createAction(PromoActionTypes.FETCH_PROMO_FULFILLED, promo),
  fetchPromoRejected: () => createAction(PromoActionTypes.FETCH_PROMO_REJECTED),
  /** The user has dismissed the promo or followed its link. */
  sendUserResponse: (promo: Pick<PromoNotification, 'id'>) =>
    createAction(PromoActionTypes.SEND_USER_RESPONSE, promo),
  empty: () => createAction(PromoActionTypes.EMPTY),
};
export type PromoAction = ActionOf<typeof PromoActions>;

export const promoInitialState: PromoState = {
  id: 0,
  image: '',
  title: '',
  description: '',
  cta: '',
  link: null,
  openInNewTab: false,
  error: false,
};

export function promoReducer(state = promoInitialState, action: PromoAction): PromoState {
  switch (action.type) {
    case PromoActionTypes.FETCH_PROMO_FULFILLED:
      // The flag comes last, so a success clears the error of an earlier fetch.
      return { ...state, ...action.payload, error: false };
    case PromoActionTypes.FETCH_PROMO_REJECTED:
      // A promo that is already stored survives a failed fetch.
      return { ...state, error: true };
    case PromoActionTypes.EMPTY:
      // The id goes back to 0, so a pop-up still waiting for promo 7 finds another id and is
      // dropped.
      return promoInitialState;
    default:
      return state;
  }
}
