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

export const promoReducer = (state = promoInitialState) => state;
