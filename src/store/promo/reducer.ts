/*
 * Supplies the empty promo state, used whenever the reducer is called without a state, and a
 * reducer that hands back the same state object for a fetch request, so starting a fetch changes
 * nothing.
 */
import { type PromoAction, PromoActionTypes } from './actions';
import type { PromoState } from './types';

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
      return { ...state, ...action.payload, error: false };
    case PromoActionTypes.FETCH_PROMO_REJECTED:
      return { ...state, error: true };
    case PromoActionTypes.EMPTY:
      return promoInitialState;
    default:
      return state;
  }
}
