export { PromoPopUp } from './PromoPopUp';
